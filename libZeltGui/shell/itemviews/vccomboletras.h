#pragma once
#include "letrastecleadas.h"
#include <QComboBox>

// A combo box that finds an entry by typed text, which may contain blanks. Accents are
// ignored. Text from input methods is accepted.
class VCComboLetras : public QComboBox
{
    Q_OBJECT
public:
    explicit VCComboLetras(QWidget *pParent = nullptr);

    // True during activated() if a key on the closed list has caused the signal: more letters may follow.
    bool EstaEnTecla() const { return m_bEnTecla; }

    void showPopup() override;

protected:
    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override;        // filters events of the open list
    void keyPressEvent(QKeyEvent *pEvento) override;
    void inputMethodEvent(QInputMethodEvent *pEvento) override;

private:
    bool SeTeclea(QKeyEvent const *pEvento) const;
    int Halla(QString const &szLetras, int nActual);     // negative when no entry begins like that
    void Busca(QString const &szLetras);

    VCLetrasTecleadas m_letras;
    int m_nAntes = -1;                                    // entry selected before the first letter
    bool m_bEnTecla = false;
};
