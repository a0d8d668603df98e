#pragma once
#include <QMessageBox>

class VCMapCaja;

// Asks whether to save a modified box: Save, SaveAll, Discard or Cancel.
QMessageBox::StandardButton PreguntaSaveCaja(VCMapCaja *pCaja, QWidget *pParent);
