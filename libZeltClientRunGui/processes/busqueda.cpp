#include "catalogue/data/busqueda.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/data/componentebusqueda.h"
#include "catalogue/dictionary/indice.h"
#include "dialogs/vcformulariodlg.h"
#include "formula/vcformula.h"
#include "forms/vcpvcontrolformulario.h"
#include "lanzador.h"
#include "model/values/vcdato.h"
#include "model/vcmapobjdetabla.h"
#include "processes/records/clavesbusqueda.h"
#include "processes/records/vcregistro.h"
#include "processes/records/vctabladir.h"
#include "session/vcclientficha.h"
#include "session/vcmainsucursalrundata.h"
#include "vcprocesadorfichaclient.h"
#include "vcprocesadorlistaclient.h"
#include <QCoreApplication>
#include <QScopeGuard>
#include <QThread>

// One search: the values it looks for come from formulas and from a record that the user may have filled in.
namespace {
struct VCEjecucionBusqueda
{
    VCMapObjeto const *pTabla;
    VCMainSucursalRunData *pDatos;
    VCProcesadorFichaClient *pPregunta;

    bool EsCierta(VCFormula const &formula) const
    {
        return formula.IsEmpty() || !pPregunta->CalcularFormula(formula).GetValor().IsZero();
    }
    QList<VCDato> Valores(VCMapObjeto const *pIndice, int nIndice, VCListaFormulas const &formulas) const;
    bool BuscaIndice(VCMapObjeto const *pComponente, VCMapObjeto const *pIndice, int nIndice, VCTabladir &tabladir) const;
    bool Busca(VCMapObjeto const *pBusqueda, VCTabladir &tabladir) const;
};
}

// A part without a formula takes the field of the question record; the first empty one ends the key.
QList<VCDato> VCEjecucionBusqueda::Valores(VCMapObjeto const *pIndice, int nIndice, VCListaFormulas const &formulas) const
{
    const int nClaves = GetTipoIndice(pIndice) == EMITipoIndice::MultiplesClaves ? GetNumeroClavesIndice(pIndice) : 0;
    VCRegistro const *pRegistro = pPregunta->GetFicha()->m_pRegistro;
    QList<VCDato> valores;
    for (int i = 0; i < NumeroPartesIndice(pIndice); i++) {
        if (i < formulas.size()) {
            valores.append(pPregunta->CalcularFormula(formulas[i]));
            continue;
        }
        if (i >= 1 && i < nClaves)
            continue;                                     // other keys for the same records: the first part stands for all
        if (pRegistro->IsEmptyCampoParte(nIndice, i))
            break;
        VCDato dato;
        pRegistro->GetCampoParte(nIndice, i, dato);
        valores.append(dato);
    }
    return valores;
}

bool VCEjecucionBusqueda::BuscaIndice(VCMapObjeto const *pComponente, VCMapObjeto const *pIndice, int nIndice, VCTabladir &tabladir) const
{
    using M = EMIModoComponenteBusqueda;
    const VCIdentificadorPrimario idTabla = pTabla->GetIdentificador(), idIndice = pIndice->GetIdentificador();
    const EMITipoIndice eTipo = GetTipoIndice(pIndice);
    const bool bPalabras = eTipo == EMITipoIndice::Palabras || eTipo == EMITipoIndice::TrozosDePalabras;
    const M eModo = GetModoComponenteBusqueda(pComponente);
    if (!bPalabras && eModo == M::TodoElFichero)
        return pDatos->BusTdParte(idTabla, idIndice, nullptr, 0, tabladir);

    const QList<VCDato> desde = Valores(pIndice, nIndice, GetFormulasLimiteInicialComponenteBusqueda(pComponente));
    if (bPalabras) {
        QStringList palabras;
        for (VCDato const &dato : desde)
            palabras.append(dato.GetTexto());
        const QString szTexto = palabras.join(QLatin1Char(' '));
        return eTipo == EMITipoIndice::Palabras
            ? pDatos->BusTdPalabras(idTabla, idIndice, szTexto, EsCierta(GetTodasLasPalabrasComponenteBusqueda(pComponente)), tabladir)
            : pDatos->BusTdTrozosPalabras(idTabla, idIndice, szTexto, tabladir);
    }
    QByteArray clave, claveHasta;
    if (eModo == M::ParteIzquierdaClave) {
        const unsigned int nBytes = CalcularBufferClave(pTabla, idIndice, desde, clave, eBusParcial);
        return nBytes != unsigned(-1) && pDatos->BusTdParte(idTabla, idIndice, clave.constData(), int(nBytes), tabladir);
    }
    const QList<VCDato> hasta = Valores(pIndice, nIndice, GetFormulasLimiteFinalComponenteBusqueda(pComponente));
    return CalcularBufferClave(pTabla, idIndice, desde, clave, eBusLimiteInferior) != unsigned(-1)
        && CalcularBufferClave(pTabla, idIndice, hasta, claveHasta, eBusLimiteSuperior) != unsigned(-1)
        && pDatos->BusTdLimites(idTabla, idIndice, clave.constData(), claveHasta.constData(), tabladir);
}

bool VCEjecucionBusqueda::Busca(VCMapObjeto const *pBusqueda, VCTabladir &tabladir) const
{
    auto const *pComponentes = pBusqueda->GetSublista(EMITipoMapObjeto::ComponenteBusqueda);
    if (!pComponentes)
        return true;
    bool bPrimero = true;
    for (VCMapObjeto const *pComponente : *pComponentes) {
        if (GetComplejidadIndiceComponenteBusqueda(pComponente) != 0)
            return false;
        const VCIdentificadorPrimario idIndice = GetIndiceComponenteBusqueda(pComponente);
        const int nIndice = pTabla->LocalizaIdObjeto(EMITipoMapObjeto::Indice, idIndice);
        if (nIndice < 0)
            return false;
        if (!EsCierta(GetCondicionActivoComponenteBusqueda(pComponente)))
            continue;
        VCTabladir halladas;
        if (!BuscaIndice(pComponente, pTabla->GetObjeto(EMITipoMapObjeto::Indice, idIndice), nIndice, halladas))
            return false;
        if (bPrimero) {
            tabladir = halladas;
        } else {
            switch (GetMezclaComponenteBusqueda(pComponente)) {
            case EMIMezclaComponenteBusqueda::Cruzar: tabladir.Cruzar(halladas); break;
            case EMIMezclaComponenteBusqueda::Anadir: tabladir.Anadir(halladas, false); break;
            case EMIMezclaComponenteBusqueda::Quitar: tabladir.Quitar(halladas); break;
            }
        }
        bPrimero = false;
    }
    return true;
}

bool PreguntaConFormulario(VCMapObjeto const *pFormulario, VCProcesadorFichaClient &pregunta, QWidget *pParent)
{
    if (QThread::currentThread() != qApp->thread())
        return false;                                     // there is nobody to ask
    auto *pFicha = static_cast<VCProcesadorFichaClient *>(pregunta.DuplicarProcesadorConMismaFicha());
    pFicha->InitObjetoMain(pFormulario);
    pFicha->SetDatosVariablesFrom(&pregunta);
    VCFormularioDlg dialogo(pParent);
    dialogo.GetFormulario()->m_bSubformularioEnDialogo = true;               // nothing of it is stored
    const bool bOK = dialogo.InitOrigenFicha(pFicha) && dialogo.exec() == QDialog::Accepted;
    if (VCProcesador const *pUsado = dialogo.GetFormulario()->GetProcesadorInterno())
        pregunta.SetDatosVariablesFrom(pUsado);
    return bOK;
}

VCProcesador *EjecutarObjetoBusqueda(VCMapObjeto const *pBusqueda, VCProcesador *pContexto, bool &bOK, QWidget *pParent)
{
    bOK = false;
    VCMainSucursalRun *pSucursal = ProcesadorClient_GetSucursal(pContexto);
    auto pLista = std::make_unique<VCProcesadorListaClient>(pSucursal, static_cast<VCMapObjDeTabla const *>(pBusqueda)->GetTablaAsociada());
    if (!pLista->GetSucursal())
        return nullptr;
    const std::unique_ptr<VCProcesadorFichaClient> pPregunta(static_cast<VCProcesadorFichaClient *>(pLista->CrearProcesadorFichaMismaTabla()));
    pPregunta->InitObjetoMain(pBusqueda);
    const bool bVariables = pContexto->m_pMOMain == pBusqueda;
    if (bVariables)
        pPregunta->SetDatosVariablesFrom(pContexto);
    const auto devuelve = qScopeGuard([&] {
        if (bVariables)
            pContexto->SetDatosVariablesFrom(pPregunta.get());
    });
    VCMapObjeto const *pFormulario = GetEstibador()->GetObjeto(EMITipoMapObjeto::Formulario, GetFormularioBusqueda(pBusqueda));
    if (pFormulario && !PreguntaConFormulario(pFormulario, *pPregunta, pParent))
        return nullptr;
    auto pTabladir = std::make_unique<VCTabladir>();
    const VCEjecucionBusqueda busqueda {pLista->GetMapTabla(), pLista->GetClientFicha()->GetSucursal(), pPregunta.get()};
    if (!busqueda.Busca(pBusqueda, *pTabladir))
        return nullptr;
    pLista->SetTabladir(pTabladir.release());
    if (!GetFormulaFiltroBusqueda(pBusqueda).IsEmpty()) {
        pLista->InitObjetoMain(pBusqueda);
        pLista->SetDatosVariablesFrom(pPregunta.get());
        pLista->Filtrar(GetFormulaFiltroBusqueda(pBusqueda), false, nullptr);
    }
    if (EsInvertirListaBusqueda(pBusqueda))
        pLista->InvertirOrden();
    bOK = true;
    return pLista.release();
}
