#pragma once
#include <QMessageBox>

class VCMapCaja;

// Asks the user whether to save a modified box. Returns Save, SaveAll, Discard or Cancel.
QMessageBox::StandardButton PreguntaSaveCaja(VCMapCaja *pCaja, QWidget *pParent);
