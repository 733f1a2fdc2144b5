import {Component, type ReactNode} from 'react'

import {handleError} from './handleError'

/** An error while drawing takes all screens away; the dialog about it stays. */
export class ErrorBoundary extends Component<{children: ReactNode}> {
  override state = {hasFailed: false}

  static getDerivedStateFromError = () => ({hasFailed: true})

  override componentDidCatch = handleError

  override render() {
    return this.state.hasFailed ? null : this.props.children
  }
}
