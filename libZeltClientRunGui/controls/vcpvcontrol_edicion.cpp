/*
 * Walks the tree of nested controls to end edits and to collect lists and forms. GetHijos gives
 * one level of the tree and recursion does the rest. A result of eSigue means that an edit goes
 * on, and it stops the work that was waiting for its end. SinBloqueos builds on this: it ends the
 * edits of locked forms, releases them, runs the given work and loads the released forms again.
 */
#include "campotecleado.h"
#include "forms/vcpvcontrolficha.h"
#include "model/vcgestormensajes.h"
#include "vcpvcontrollista.h"
#include <QMessageBox>
#include <QPointer>

QList<VCPVControl *> VCPVControl::GetHijos() const
{
    QList<VCPVControl *> hijos = findChildren<VCPVControl *>();
    // findChildren also returns controls nested deeper, so those whose parent control is another
    // one are dropped. Otherwise recursive callers would visit them twice.
    hijos.erase(std::remove_if(hijos.begin(), hijos.end(), [this](VCPVControl const *p) { return p->m_pPVCPadre != this; }), hijos.end());
    return hijos;
}

// Returns guarded pointers, because event handlers and questions may delete the controls.
static QList<QPointer<VCPVControl>> Vigila(QList<VCPVControl *> const &controles)
{
    return {controles.cbegin(), controles.cend()};
}

VCPVControl::ETrasFin VCPVControl::TerminaHijos(EFin eFin)
{
    const QPointer<VCPVControl> este(this);
    ETrasFin eFinal = eNada;
    for (QPointer<VCPVControl> const &pHijo : Vigila(GetHijos())) {
        if (pHijo)
            eFinal = Suma(eFinal, pHijo->TerminaEdicion(eFin));
        // The control may be on another page.
        if (este && pHijo && eFinal == eSigue && (eFin == eFilas || eFin == eGuarda))
            PonALaVista(pHijo->focusWidget() ? pHijo->focusWidget() : pHijo.data(), this);
        // The first child that goes on editing ends the walk, so the children after it keep their
        // edits untouched.
        if (!este || eFinal == eSigue)
            return eSigue;
    }
    return eFinal;
}

bool VCPVControl::QuiereDescartar(QWidget *pLista)
{
    const QPointer<QWidget> lista(pLista);
    return QMessageBox::question(pLista, GetGestorMensajes()->GetTitulo(), tr("La fila no se ha guardado. ¿Desea descartarla?"),
                                 QMessageBox::Yes | QMessageBox::No, QMessageBox::No) == QMessageBox::Yes && lista;
}

VCPVControl::ETrasFin VCPVControl::FilaSinGuardar(EFin eFin)
{
    // Other modes than ePregunta return eSigue without a question. After a yes, the edit is ended
    // again with eDescarta.
    return eFin == ePregunta && QuiereDescartar(this) ? TerminaEdicion(eDescarta) : eSigue;
}

bool VCPVControl::TerminaFilasDeLaVentana()
{
    const QPointer<VCPVControl> este(this);
    // The check of este comes before the calls on this control, which the end of the edits may
    // have deleted. With a notice of a lost transaction, no lock is requested.
    return GetPVControlPrincipal()->TerminaEdicion(eFilas) != eSigue && este && (!GetAvisoTransaccionPerdida().isEmpty() || AseguraBloqueo());
}

QList<VCPVControlLista *> VCPVControl::GetListas() const
{
    QList<VCPVControlLista *> listas;
    for (VCPVControl *pHijo : GetHijos()) {
        if (auto *pLista = qobject_cast<VCPVControlLista *>(pHijo))
            listas.append(pLista);
        listas += pHijo->GetListas();
    }
    return listas;
}

QList<VCPVControlFicha *> VCPVControl::GetQuienesBloquean()
{
    QList<VCPVControlFicha *> fichas;
    auto *pFicha = qobject_cast<VCPVControlFicha *>(this);
    if (pFicha && pFicha->EstaBloqueada())
        fichas.append(pFicha);
    for (VCPVControl *pHijo : GetHijos())
        fichas += pHijo->GetQuienesBloquean();
    return fichas;
}

VCPVControlFicha *VCPVControl::BuscaQuienBloquea(VCMapObjeto const *pTabla, unsigned int nDir)
{
    const QList<VCPVControlFicha *> fichas = GetQuienesBloquean();
    // An nDir of 0 matches no form.
    const auto esEsa = [&](VCPVControlFicha const *p) { return nDir && p->GetDir() == nDir && p->GetMapTabla() == pTabla; };
    const auto it = std::find_if(fichas.begin(), fichas.end(), esEsa);
    return it == fichas.end() ? nullptr : *it;
}

// Leaves out forms whose transaction this control shares.
void VCPVControl::SinBloqueos(std::function<void()> const &haz)
{
    QList<QPointer<VCPVControlFicha>> fichas;
    for (VCPVControlFicha *pFicha : GetPVControlPrincipal()->GetQuienesBloquean()) {
        if (pFicha->GetTransaccion().EsPropia() && pFicha->GetTransaccionEnCurso() != GetTransaccionEnCurso())
            fichas.append(pFicha);
    }
    const auto suelta = [](QPointer<VCPVControlFicha> const &pFicha) {
        return pFicha && pFicha->TerminaEdicion(ePregunta) != eSigue && pFicha && pFicha->SueltaFicha();
    };
    // Stops at the first form that isn't released, and then haz doesn't run. Forms released before
    // it are loaded again below in either case.
    if (std::all_of(fichas.cbegin(), fichas.cend(), suelta))
        haz();
    for (QPointer<VCPVControlFicha> const &pFicha : qAsConst(fichas))
        if (pFicha && !pFicha->EstaBloqueada())
            pFicha->SetDir(pFicha->GetDir());
}

bool VCPVControl::SueltaFichas()
{
    bool bOK = true;
    for (QPointer<VCPVControl> const &pHijo : Vigila(GetHijos()))
        bOK &= !pHijo || pHijo->SueltaFichas();
    auto *pFicha = qobject_cast<VCPVControlFicha *>(this);
    return (!pFicha || pFicha->SueltaFicha()) && bOK;
}
