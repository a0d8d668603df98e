#include "forms/vcpvcontrolficha.h"
#include "model/vcgestormensajes.h"
#include <QMessageBox>
#include <QPointer>

QList<VCPVControl *> VCPVControl::GetHijos() const
{
    QList<VCPVControl *> hijos = findChildren<VCPVControl *>();
    hijos.erase(std::remove_if(hijos.begin(), hijos.end(), [this](VCPVControl const *p) { return p->m_pPVCPadre != this; }), hijos.end());
    return hijos;
}

// Handlers and questions may close any of them meanwhile.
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
    return eFin == ePregunta && QuiereDescartar(this) ? TerminaEdicion(eDescarta) : eSigue;
}

bool VCPVControl::TerminaFilasDeLaVentana()
{
    const QPointer<VCPVControl> este(this);
    return GetPVControlPrincipal()->TerminaEdicion(eFilas) != eSigue && este && (!GetAvisoTransaccionPerdida().isEmpty() || AseguraBloqueo());
}

VCPVControlFicha *VCPVControl::BuscaQuienBloquea(VCMapObjeto const *pTabla, unsigned int nDir)
{
    auto *pFicha = qobject_cast<VCPVControlFicha *>(this);
    if (pFicha && nDir && pFicha->EstaBloqueada() && pFicha->GetDir() == nDir && pFicha->GetMapTabla() == pTabla)
        return pFicha;
    for (VCPVControl *pHijo : GetHijos()) {
        if (VCPVControlFicha *pHallada = pHijo->BuscaQuienBloquea(pTabla, nDir))
            return pHallada;
    }
    return nullptr;
}

bool VCPVControl::SueltaFichas()
{
    bool bOK = true;
    for (QPointer<VCPVControl> const &pHijo : Vigila(GetHijos()))
        bOK &= !pHijo || pHijo->SueltaFichas();
    auto *pFicha = qobject_cast<VCPVControlFicha *>(this);
    return (!pFicha || pFicha->SueltaFicha()) && bOK;
}
