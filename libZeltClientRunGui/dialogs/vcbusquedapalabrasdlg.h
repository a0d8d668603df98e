#pragma once
#include <QDialog>

class QLineEdit;

// Asks for the words, or parts of words, to search for.
class VCBusquedaPalabrasDlg : public QDialog
{
    Q_OBJECT
public:
    enum ETipo { ePalabras, eTrozos };
    VCBusquedaPalabrasDlg(QWidget *pParent, int nTipo);

    QString GetPalabras() const;
    void accept() override;                               // requires a text

private:
    QLineEdit *m_pPalabras;
};
