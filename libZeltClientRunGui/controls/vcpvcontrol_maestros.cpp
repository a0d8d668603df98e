#include "dialogs/vcformulariodlg.h"
#include "forms/vcpvcontrolformulario.h"
#include "forms/widgets/vboundfieldedit.h"
#include "model/values/vcidentificadortotal.h"
#include "processes/lanzador.h"
#include "processes/vcprocesadorfichaclient.h"
#include "records/vcregistro.h"
#include "records/vcclientficha.h"
#include "vcpvcontrol.h"
#include <QScopeGuard>

static VCMapObjeto const *GetObjetoDeTipo(VCIdentificadorTotal const &id, EMITipoMapObjeto eTipo)
{
    return id.GetTipo() == eTipo ? id.GetMapObjeto() : nullptr;
}

// Links the record to the master. Discards the text that is being typed in the field.
static bool Enlaza(QWidget const *pVentana, VCClientFicha *pFicha, VCIdentificadorPrimario const &idCampo, VCFicha *pMaestro)
{
    const int nCampo = pFicha->GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Campo, idCampo);
    if (auto *pEdicion = qobject_cast<VBoundFieldEdit *>(pVentana->focusWidget()); pEdicion && pEdicion->EsDe(pFicha, idCampo))
        pEdicion->Olvida();
    if (nCampo >= 0)
        pFicha->SetMaestro(nCampo, pMaestro);
    return nCampo >= 0;
}

bool VCPVControl::AltaDeMaestro(VCClientFicha *pFicha, VCIdentificadorPrimario const &idCampo, VCIdentificadorTotal const &formulario, QWidget *pParent)
{
    VCMapObjeto const *pFormulario = GetObjetoDeTipo(formulario, EMITipoMapObjeto::Formulario);
    VCFicha const *pMaestro = pFicha && pFormulario && !idCampo.IsEmpty() ? pFicha->GetFichaMaestro(idCampo) : nullptr;
    if (!pMaestro)
        return false;
    auto *pProcesador = static_cast<VCProcesadorFichaClient *>(GetProcesadorInterno()->CrearProcesadorFicha(pMaestro));
    pProcesador->InitObjetoMain(pFormulario);
    pProcesador->GetFicha()->InitContenidos();
    const QPointer<VCPVControl> este(this);
    const QPointer<VCFormularioDlg> pDialogo(CreateFormularioDlg(pParent));
    const auto borra = qScopeGuard([&] { delete pDialogo; });
    const bool bAceptado = pDialogo->InitOrigenFicha(pProcesador) && pDialogo->exec() == QDialog::Accepted && pDialogo && pDialogo->Cierra();
    return este && bAceptado && !pDialogo->m_bFichaEliminada && Enlaza(window(), pFicha, idCampo, pProcesador->GetFicha());
}

bool VCPVControl::EdicionDeMaestro(VCClientFicha *pFicha, VCIdentificadorPrimario const &idCampo, VCIdentificadorTotal const &formulario, QWidget *pParent)
{
    VCMapObjeto const *pFormulario = GetObjetoDeTipo(formulario, EMITipoMapObjeto::Formulario);
    VCFicha *pMaestro = pFicha && pFormulario && !idCampo.IsEmpty() ? pFicha->TicarMaestro(idCampo) : nullptr;
    const unsigned int nDir = pMaestro ? pMaestro->GetDir() : 0;
    if (!nDir)
        return false;
    std::unique_ptr<VCProcesadorFichaClient> pProcesador(static_cast<VCProcesadorFichaClient *>(GetProcesadorInterno()->CrearProcesadorFicha(pMaestro)));
    pProcesador->InitObjetoMain(pFormulario);
    if (!pProcesador->GetFicha()->Leer(nDir))
        return false;
    VCFicha *pEditada = pProcesador->GetFicha();
    const QPointer<VCPVControl> este(this);
    const QPointer<VCFormularioDlg> pDialogo(CreateFormularioDlg(pParent));
    const auto borra = qScopeGuard([&] { delete pDialogo; });
    const bool bAceptado = pDialogo->InitOrigenFicha(pProcesador.release()) && pDialogo->exec() == QDialog::Accepted && pDialogo && pDialogo->Cierra();
    if (!este || !bAceptado)
        return false;
    VCFicha const *pActual = pFicha->TicarMaestro(idCampo);
    if (pActual && pActual->GetDir() == nDir && !pDialogo->m_bFichaEliminada)
        pFicha->RenuevaMaestro(pFicha->GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Campo, idCampo), pEditada);
    return true;
}

bool VCPVControl::LocalizaMaestro(VCClientFicha *pFicha, VCIdentificadorPrimario const &idCampo, VCIdentificadorTotal const &localizador,
                                  VCProcesador *pContexto, QWidget *pParent)
{
    VCMapObjeto const *pLocalizador = GetObjetoDeTipo(localizador, EMITipoMapObjeto::Localizador);
    if (!pFicha || idCampo.IsEmpty() || !pLocalizador)
        return false;
    const QPointer<VCPVControl> este(this);
    bool bOK = false;
    const VCProcesadorDestroyer pHallado(EjecutarObjeto(pLocalizador, pContexto, bOK, pParent));
    return este && pHallado && pHallado->GetFicha() && Enlaza(window(), pFicha, idCampo, pHallado->GetFicha());
}
