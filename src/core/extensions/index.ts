// What texts and maps can do in the whole game.
import './MapMethods';
import './StringMethods';
