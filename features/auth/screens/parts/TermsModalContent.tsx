import {ActionRow} from '@/ui/overlay/ActionRow'

type Props = {
  handleTermsOfServiceClick: () => void
  handleShowPrivacyClick: () => void
}

/** Asks which of the two documents to show. */
export const TermsModalContent = ({handleTermsOfServiceClick, handleShowPrivacyClick}: Props) => (
  <>
    <ActionRow title="View Terms of Service" onPress={handleTermsOfServiceClick} />
    <ActionRow title="View Privacy Policy" onPress={handleShowPrivacyClick} />
  </>
)
