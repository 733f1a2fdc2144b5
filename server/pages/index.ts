import './legal'
import './members'
import './outside'
import './payouts'
