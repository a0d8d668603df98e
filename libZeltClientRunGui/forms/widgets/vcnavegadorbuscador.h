#pragma once
#include "shell/browsers/vnavegadortipado.h"
#include <QKeyEvent>

// Base of the browsers (editors with buttons) for fields that look up records.
template <typename Editor>
class VCNavegadorBuscador : public VNavegadorSpin<Editor>
{
public:
    VCNavegadorBuscador(QWidget *pParent, bool bFocoEnBoton) : VNavegadorSpin<Editor>(pParent, bFocoEnBoton) { this->setRebotarEventos(); }

    // While the list is open, Up and Down move in it.
    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override
    {
        const int nTecla = pEvento->type() == QEvent::KeyPress ? static_cast<QKeyEvent *>(pEvento)->key() : 0;
        const bool bDeLaLista = (nTecla == Qt::Key_Up || nTecla == Qt::Key_Down) && this->m_pEditor->EsVisibleVistaDatos();
        return !bDeLaLista && VNavegadorSpin<Editor>::eventFilter(pObjeto, pEvento);
    }
};
