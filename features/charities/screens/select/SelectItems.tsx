import {useEffect, useState} from 'react'
import {StyleSheet, View} from 'react-native'

import type {Id} from '@/api/route'
import {NewMyWardrobe} from '@/features/wardrobe/grid/NewMyWardrobe'
import type {NewMyWardrobeProps} from '@/features/wardrobe/grid/wardrobeGrid'
import {NewListingHeader} from '@/features/wardrobe/NewListingHeader'
import {Button} from '@/ui/forms/Button'
import {VeskButton} from '@/ui/forms/VeskButton'
import {Screen} from '@/ui/frame/Screen'
import {space} from '@/ui/theme/themed'
import type {Kind} from '../../kinds'
import type {Way} from '../findWay'
import {selectionPreset} from './selectionPreset'

type Props = Pick<NewMyWardrobeProps, 'charityId' | 'schoolId'> & {
  kind: Kind
  way?: Way & {stepNumber?: number; freeShipping?: boolean}
}

const styles = StyleSheet.create({
  buttons: {gap: space.m, paddingHorizontal: space.page, paddingVertical: space.m},
})

function Selection({kind, way, ...recipient}: Props) {
  const [selected, setSelected] = useState<Id[]>([])
  const [isSubmitted, setIsSubmitted] = useState(false)
  useEffect(() => {
    if (!isSubmitted) return
    const end = setTimeout(() => setIsSubmitted(false), 1000)
    return () => clearTimeout(end)
  }, [isSubmitted])

  const action = selectionPreset(kind, way)
  const submit = () => setIsSubmitted(true)
  return (
    <>
      <NewMyWardrobe
        {...recipient}
        initialSelectedActionName={action}
        routeDisplayStatusProps="lack"
        isResellOrSwap
        displayWardrobeFilters={false}
        bgTransparent
        ignoreSort
        donateStepNumber={way?.stepNumber}
        selectedActionNameDonateFreeShipping={way?.freeShipping}
        triggerSubmitSelectedActionNameDonate={isSubmitted}
        setSelectedProductIdsParentState={setSelected}
        additionalHeader={() => <NewListingHeader isSwap={way?.entitlement === 'SWAP'} />}
      />
      {action === 'donate_external' && (
        <View style={styles.buttons}>
          <VeskButton fill title="Next" disabled={!selected.length || isSubmitted} onPress={submit} />
          <Button
            title="Donate items not in my wardrobe"
            disabled={!!selected.length || isSubmitted}
            onPress={submit}
          />
        </View>
      )}
    </>
  )
}

/** The own items, to choose what is given and how. */
export function SelectItems(props: Props) {
  // The grid keeps what it began with, and the screen can be opened again for something else.
  const purpose = [selectionPreset(props.kind, props.way), props.charityId, props.schoolId].join()
  return (
    <Screen menu>
      <Selection key={purpose} {...props} />
    </Screen>
  )
}
