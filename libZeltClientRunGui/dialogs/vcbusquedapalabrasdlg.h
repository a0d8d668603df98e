#pragma once
#include <QDialog>

class QLineEdit;

// Asks for the words, or the pieces of words, to be looked for.
class VCBusquedaPalabrasDlg : public QDialog
{
    Q_OBJECT
public:
    enum ETipo { ePalabras, eTrozos };
    VCBusquedaPalabrasDlg(QWidget *pParent, int nTipo);

    QString GetPalabras() const;
    void accept() override;                               // not without any

private:
    QLineEdit *m_pPalabras;
};
