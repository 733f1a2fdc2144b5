import {useState} from 'react'
import {StyleSheet, View} from 'react-native'

import type {PickUpPoint} from '@/api/records/checkout'
import type {Id} from '@/api/route'
import {TextCustomInput} from '@/ui/forms/text/TextCustomInput'
import {VeskButton} from '@/ui/forms/VeskButton'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Text} from '@/ui/Text'
import {size, space} from '@/ui/theme/themed'
import {PointSearchMap} from '../../PointSearchMap'
import {usePointSearch} from '../../usePointSearch'
import {PointsList} from './PointsList'

type Props = {
  selectedDeliveryMethodId: Id
  handleSelectDeliveryPoint: (id: Id, address?: string) => void
  /** In English. */
  customHeaderText?: string
}

const fewestLetters = 4

const styles = StyleSheet.create({
  heading: {marginBottom: space.m},
  row: {flexDirection: 'row', gap: space.m},
  field: {flex: 1},
  button: {width: 110},
  content: {minHeight: size.button},
})

/** Finds a pick-up point by postcode or address, in a list or on a map. */
export function FindPointIdByQueryInput({selectedDeliveryMethodId, handleSelectDeliveryPoint, ...props}: Props) {
  const translate = useTranslate()
  const [phrase, setPhrase] = useState('')
  const [chosen, setChosen] = useState<PickUpPoint>()
  const [isMapOpen, setMapOpen] = useState(false)
  const {points, search, clear} = usePointSearch(selectedDeliveryMethodId)

  const handleQueryChange = (text: string) => {
    setPhrase(text)
    if (text.length < fewestLetters) return
    clear()
    void search(text)
  }
  const reset = () => {
    clear()
    setPhrase('')
    setMapOpen(false)
  }
  const choose = (point: PickUpPoint) => {
    handleSelectDeliveryPoint(point.id, point.address)
    setChosen(point)
    reset()
  }

  return (
    <View>
      <Text type="name" style={styles.heading}>
        {translate(props.customHeaderText ?? 'Find Point')}
      </Text>
      <View style={styles.row}>
        <View style={styles.field}>
          <TextCustomInput
            name="Find Point"
            placeholder="Input postcode or address"
            errorCode="find_point"
            value={phrase}
            onChangeText={handleQueryChange}
          />
        </View>
        <VeskButton
          title={isMapOpen ? 'Hide map' : 'Find on map'}
          size="large"
          customStyles={styles.button}
          customContentStyle={styles.content}
          onPress={() => setMapOpen(!isMapOpen)}
        />
      </View>
      {points.length > 0 && !isMapOpen && <PointsList pointsList={points} onChoose={choose} />}
      {isMapOpen && (
        <PointSearchMap
          pointsList={points}
          searchPointsByName={handleQueryChange}
          selectedPointLat={chosen?.lat}
          selectedPointLng={chosen?.lng}
          selectedPointAddress={chosen?.address}
          handleSelectDeliveryPoint={(id, address) => {
            handleSelectDeliveryPoint(id, address)
            reset()
          }}
          closeMap={reset}
        />
      )}
    </View>
  )
}
