import {useState} from 'react'

import type {DatePickerProps} from './DatePicker'

const over = {
  position: 'absolute',
  inset: 0,
  boxSizing: 'border-box',
  width: '100%',
  height: '100%',
  margin: 0,
  padding: '0 10px',
  border: 0,
  borderRadius: 'inherit',
  font: '14px sans-serif',
  cursor: 'pointer',
} as const

// In Safari no rule for a focused field holds for this one.
const ring = {outline: '2px solid #3D996E', outlineOffset: -2}

/**
 * The browser's own date field lies unseen over what it holds, so that the look is the same everywhere. Only whoever
 * uses it with keys sees it.
 */
export function DatePicker({value, onChange, min, max = '9999-12-31', label, disabled, children}: DatePickerProps) {
  const [shown, setShown] = useState(value)
  // A year typed digit by digit passes through dates long ago, which nobody means.
  const [draft, setDraft] = useState(value)
  if (shown !== value) {
    setShown(value)
    setDraft(value)
  }
  const [isTypedIn, setIsTypedIn] = useState(false)
  return (
    <div style={{position: 'relative', borderRadius: 5}}>
      {children}
      <input
        type="date"
        aria-label={label}
        disabled={disabled}
        value={draft}
        min={min}
        max={max}
        style={{...over, ...(isTypedIn ? ring : {opacity: 0})}}
        // The key that leads to it is released in it.
        onKeyUp={() => setIsTypedIn(true)}
        onBlur={() => {
          setIsTypedIn(false)
          // Too late a date stays, so that the form can say what is wrong with it.
          if (draft > max) onChange(draft)
          else setDraft(value)
        }}
        onClick={event => event.currentTarget.showPicker()}
        onChange={event => {
          const date = event.target.value
          setDraft(date)
          if (date >= min && date <= max) onChange(date)
        }}
      />
    </div>
  )
}
