#pragma once
#include "shell/browsers/vnavegadortipado.h"
#include <QKeyEvent>

// Base of the browsers around an edit that looks records up.
template <typename Editor>
class VCNavegadorBuscador : public VNavegadorSpin<Editor>
{
public:
    VCNavegadorBuscador(QWidget *pParent, bool bFocoEnBoton) : VNavegadorSpin<Editor>(pParent, bFocoEnBoton) { this->setRebotarEventos(); }

    // Up and Down move in the list of hits while that is open.
    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override
    {
        const int nTecla = pEvento->type() == QEvent::KeyPress ? static_cast<QKeyEvent *>(pEvento)->key() : 0;
        const bool bDeLaLista = (nTecla == Qt::Key_Up || nTecla == Qt::Key_Down) && this->m_pEditor->EsVisibleVistaDatos();
        return !bDeLaLista && VNavegadorSpin<Editor>::eventFilter(pObjeto, pEvento);
    }
};
