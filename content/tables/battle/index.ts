import './attacks';
import './traits';
import './learned';
import './hazards';
import './warriors';
import './archers';
import './wizards';
