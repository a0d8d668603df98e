#pragma once
#include "letrastecleadas.h"
#include <QComboBox>

// Finds what is typed on it, blanks included, whatever its accents, and takes letters that an input method has composed.
class VCComboLetras : public QComboBox
{
    Q_OBJECT
public:
    explicit VCComboLetras(QWidget *pParent = nullptr);

    // activated() comes from a key on the closed list: more may follow.
    bool EstaEnTecla() const { return m_bEnTecla; }

    void showPopup() override;

protected:
    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override;        // of the open list
    void keyPressEvent(QKeyEvent *pEvento) override;
    void inputMethodEvent(QInputMethodEvent *pEvento) override;

private:
    bool SeTeclea(QKeyEvent const *pEvento) const;
    int Halla(QString const &szLetras, int nActual);     // negative when no entry begins like that
    void Busca(QString const &szLetras);

    VCLetrasTecleadas m_letras;
    bool m_bEnTecla = false;
};
