import {act, fireEvent, render, screen} from '@testing-library/react-native'

import {setFormErrors, clearFormErrors} from '@/store/formErrors'
import {withStore} from '@/testing/withStore'
import {TextCustomInput} from './TextCustomInput'
