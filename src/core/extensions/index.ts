// Adds methods to all texts and maps.
import './MapMethods';
import './StringMethods';
