import TextInput from 'react-native-web/dist/exports/TextInput/index.js';

import { enlarge } from './enlarge.js';

export default Object.assign(enlarge(TextInput), { State: TextInput.State });
