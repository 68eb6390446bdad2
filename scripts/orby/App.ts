// Imported first: the programme's files read the distribution while they load.
import './distribution';
import './start';
