// Paths to the controls inside an object, who handles their events, and what a process shows while it runs.
#include "vcmapobjeto.h"
#include "boxes/vcmapcaja.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/views/blocformularios.h"
#include "catalogue/forms/control.h"
#include "catalogue/frames/dock.h"
#include "catalogue/processes/eventoconnect.h"
#include "catalogue/processes/instruccion.h"
#include "catalogue/views/multivista.h"
#include "catalogue/forms/subcontrol.h"
#include "catalogue/data/variable.h"
#include "model/values/vcidentificadortotal.h"
#include <QCoreApplication>
#include <QStringList>

// --- Control paths -----------------------------------------------------------------------------------------------------
// FORM.CONTROL.SUBCONTROL.CONTROL …; with a full stop in front from the box's frame, whose place is left empty.

static constexpr char szMarcoPrincipal[] = "AUTOEXEC";
static constexpr char szBarraEstado[] = "STATUS_BAR";

using ListaObjetos = QList<VCMapObjeto const *>;

static VCMapObjeto const *Anota(VCMapObjeto const *pObjeto, ListaObjetos &objetos)
{
    if (pObjeto)
        objetos.append(pObjeto);
    return pObjeto;
}

static VCMapObjeto const *PasoMultiVista(VCMapObjeto const *pMultiVista, VCIdentificadorPrimario const &id)
{
    QList<VCIdentificadorTotal> ids;
    GetIdObjetosMultiVista(pMultiVista, ids);
    for (VCIdentificadorTotal const &idObjeto : qAsConst(ids)) {
        VCMapObjeto const *pObjeto = idObjeto.GetMapObjeto();
        if (pObjeto && pObjeto->GetIdentificador() == id)
            return pObjeto;
    }
    return nullptr;
}

// One part of a path from an object; null when it leads nowhere.
static VCMapObjeto const *Paso(VCMapObjeto const *pObjeto, VCIdentificadorPrimario const &id, ListaObjetos &objetos)
{
    switch (pObjeto->GetTipo()) {
    case EMITipoMapObjeto::Rejilla: return Anota(pObjeto->GetObjeto(EMITipoMapObjeto::Columna, id), objetos);
    case EMITipoMapObjeto::Formulario: return Anota(pObjeto->GetObjeto(EMITipoMapObjeto::Control, id), objetos);
    case EMITipoMapObjeto::Control: {
        if (EsTipoContenedorFormulariosControl(pObjeto))
            return Anota(pObjeto->GetObjeto(EMITipoMapObjeto::Subcontrol, id), objetos);
        // What the control shows isn't a part of the path: this part is one of that object.
        const EMITipoControl eTipo = GetTipoControl(pObjeto);
        VCMapObjeto const *pMostrado = eTipo == EMITipoControl::VistaDeDatos ? GetMapObjetoPVCFinalControl(pObjeto)
            : eTipo == EMITipoControl::AreaDeScroll                          ? GetMapObjetoComandoControl(pObjeto)
                                                                             : nullptr;
        return pMostrado && pMostrado->GetTipo() != EMITipoMapObjeto::Control ? Paso(pMostrado, id, objetos) : nullptr;
    }
    case EMITipoMapObjeto::Subcontrol: {
        VCMapObjeto const *pFormulario = GetMapObjetoFormularioSubcontrol(pObjeto);
        return pFormulario ? Anota(pFormulario->GetObjeto(EMITipoMapObjeto::Control, id), objetos) : nullptr;
    }
    case EMITipoMapObjeto::MultiVista: return Anota(PasoMultiVista(pObjeto, id), objetos);
    case EMITipoMapObjeto::Marco: {
        VCMapObjeto const *pDock = Anota(pObjeto->GetObjeto(EMITipoMapObjeto::Dock, id), objetos);
        return pDock ? GetIdObjetoDock(pDock).GetMapObjeto() : nullptr;
    }
    case EMITipoMapObjeto::BlocFormularios: {
        VCMapObjeto const *pFormulario = GetEstibador()->GetObjeto(EMITipoMapObjeto::Formulario, GetFormularioBlocFormularios(pObjeto));
        return pFormulario && pFormulario->GetIdentificador() == id ? Anota(pFormulario, objetos) : nullptr;
    }
    default: return pObjeto;
    }
}

static VCMapObjeto const *GetMarcoPrincipal(VCMapObjeto const *pObjeto)
{
    VCMapCaja const *pCaja = pObjeto->GetCaja();
    return pCaja ? pCaja->GetObjeto(EMITipoMapObjeto::Marco, VCIdentificadorPrimario(szMarcoPrincipal)) : nullptr;
}

// The parts of a path; those from the frame without the place that stands for it.
static QStringList Partes(QString const &szPath, bool &bDesdeMarco)
{
    bDesdeMarco = szPath.startsWith(QLatin1Char('.'));
    QStringList aszPartes;
    PartirIDCampo(bDesdeMarco ? szPath.mid(1) : szPath, aszPartes);
    if (bDesdeMarco && !aszPartes.isEmpty())
        aszPartes.removeFirst();
    return aszPartes;
}

VCMapObjeto const *VCMapObjeto::ObtenerObjetosFromIdCompuestoControl(QStringList const &aszPartes, ListaObjetos &objetos) const
{
    VCMapObjeto const *pActual = this;
    for (QString const &szParte : aszPartes) {
        pActual = Paso(pActual, VCIdentificadorPrimario(szParte), objetos);
        if (!pActual)
            return nullptr;
    }
    return pActual;
}

VCMapObjeto const *VCMapObjeto::ObtenerObjetosFromIdCompuestoControl(QString const &szPath, ListaObjetos &objetos) const
{
    objetos.clear();
    bool bDesdeMarco;
    const QStringList aszPartes = Partes(szPath, bDesdeMarco);
    VCMapObjeto const *pDesde = bDesdeMarco ? Anota(GetMarcoPrincipal(this), objetos) : this;
    return pDesde ? pDesde->ObtenerObjetosFromIdCompuestoControl(aszPartes, objetos) : nullptr;
}

VCMapObjeto const *VCMapObjeto::AnalizarIdCompuestoControl(QString const &szPath, ListaObjetos &objetos, QString &szError) const
{
    objetos.clear();
    szError.clear();
    if (szPath.isEmpty())
        return this;
    bool bDesdeMarco;
    QStringList aszPartes = Partes(szPath, bDesdeMarco);
    VCMapObjeto const *pDesde = bDesdeMarco ? Anota(GetMarcoPrincipal(this), objetos) : this;
    if (!pDesde) {
        VCMapCaja const *pCaja = GetCaja();
        QString szMarco;
        GetMapInfoNombreSingular(EMITipoMapObjeto::Marco, szMarco);
        szError = QCoreApplication::translate("VCMapObjeto", "El proyecto %1 no tiene %2 %3")
                      .arg(pCaja ? pCaja->m_szNombre : QString(), szMarco, QLatin1String(szMarcoPrincipal));
        return nullptr;
    }
    if (pDesde->GetTipo() == EMITipoMapObjeto::Marco && !aszPartes.isEmpty() && aszPartes.first() == QLatin1String(szBarraEstado))
        return pDesde;
    if (VCMapObjeto const *pObjeto = pDesde->ObtenerObjetosFromIdCompuestoControl(aszPartes, objetos))
        return pObjeto;

    if (bDesdeMarco)
        aszPartes.prepend(QLatin1String(szMarcoPrincipal));            // it is the first of the objects found, too
    if (aszPartes.size() == 1)
        szError = QCoreApplication::translate("VCMapObjeto", "%1 inexistente").arg(szPath);
    else
        szError = QCoreApplication::translate("VCMapObjeto", "%1\nParte nº %2 inexistente: %3")
                      .arg(szPath, QString::number(objetos.size() + 1), aszPartes.value(objetos.size(), QStringLiteral("?")));
    return nullptr;
}

// --- Events ------------------------------------------------------------------------------------------------------------

template <typename Es>
static VCMapObjeto const *BuscaEvento(VCMapObjeto const *pObjeto, Es es)
{
    if (VCContenedorMapObjetos::Subcaja const *pEventos = pObjeto->GetSubcaja(EMITipoMapObjeto::EventoConnect)) {
        for (VCMapObjeto const *pEvento : *pEventos) {
            if (es(pEvento))
                return pEvento;
        }
    }
    return nullptr;
}

static VCMapObjeto const *GetManejador(VCMapObjeto const *pObjeto, VCMapObjeto const *pEvento)
{
    return pEvento ? pObjeto->GetObjeto(EMITipoMapObjeto::EventoSlot, GetIDSlotEventoConnect(pEvento)) : nullptr;
}

VCMapObjeto const *VCMapObjeto::GetEventoConnect(EMISignalEventoConnect eSignal) const
{
    return GetEventoConnect(eSignal, QString());
}

VCMapObjeto const *VCMapObjeto::GetEventoConnect(EMISignalEventoConnect eSignal, QString const &szControl) const
{
    return BuscaEvento(this, [&](VCMapObjeto const *pEvento) {
        return GetSignalEventoConnect(pEvento) == eSignal && GetIDCompuestoControlEventoConnect(pEvento) == szControl;
    });
}

VCMapObjeto const *VCMapObjeto::GetEventoConnect(VCIdentificadorRef const &action) const
{
    return BuscaEvento(this, [&](VCMapObjeto const *pEvento) {
        return GetSignalEventoConnect(pEvento) == EMISignalEventoConnect::AccionDisparada && GetActionEventoConnect(pEvento) == action;
    });
}

VCMapObjeto const *VCMapObjeto::GetEventoSlot(EMISignalEventoConnect eSignal) const
{
    return GetManejador(this, GetEventoConnect(eSignal));
}

VCMapObjeto const *VCMapObjeto::GetEventoSlot(EMISignalEventoConnect eSignal, QString const &szControl) const
{
    return GetManejador(this, GetEventoConnect(eSignal, szControl));
}

VCMapObjeto const *VCMapObjeto::GetEventoSlotAction(VCIdentificadorRef const &action) const
{
    return GetManejador(this, GetEventoConnect(action));
}

// Variables that tell a handler who sent the event, and with what.
bool VCMapObjeto::PuedeCrearVariablesEventParam() const
{
    return m_pParent && m_pParent->GetTipoContenedor() == VCContenedorMapObjetos::Caja
        && EsSubObjetoDelObjeto(m_eTipo, EMITipoMapObjeto::Variable) && EsSubObjetoDelObjeto(m_eTipo, EMITipoMapObjeto::EventoSlot);
}

bool VCMapObjeto::CreaVariablesEventParam(QList<VCMapObjeto *> &variables)
{
    if (!PuedeCrearVariablesEventParam())
        return false;
    QList<QByteArray> nombres {"EVENT_PARAMS", "EVENT_SENDER_ID"};
    if (m_eTipo == EMITipoMapObjeto::Rejilla)
        nombres.append("EVENT_SENDER_COL");
    bool bCreada = false;
    for (QByteArray const &baNombre : qAsConst(nombres)) {
        const VCIdentificadorPrimario id(baNombre);
        if (GetObjeto(EMITipoMapObjeto::Variable, id))
            continue;
        VCMapObjeto *pVariable = NewObjeto(EMITipoMapObjeto::Variable);
        pVariable->SetIdentificador(id, true);
        SetTipoVariable(pVariable, EMITipoVariable::Alfabetico);
        SetPersistenciaVariable(pVariable, EMIPersistenciaVariable::Memoria);
        if (baNombre == "EVENT_PARAMS")
            SetArrayVariable(pVariable, true);
        variables.append(pVariable);
        bCreada = true;
    }
    return bCreada;
}

// --- Progress bar ------------------------------------------------------------------------------------------------------

// Whether an instruction in it tells how much is done. The first answer stays; any thread may ask.
bool VCMapObjeto::ManejaProgressBar() const
{
    if (m_nProgressBar < 0) {
        bool bManeja = false;
        if (Sublista const *pInstrucciones = GetSublista(EMITipoMapObjeto::Instruccion)) {
            for (VCMapObjeto const *pInstr : *pInstrucciones) {
                bManeja = (GetComandoInstruccion(pInstr) == EMIComandoInstruccion::SetPorcentajeHecho && !GetDesactivadaInstruccion(pInstr))
                    || pInstr->ManejaProgressBar();
                if (bManeja)
                    break;
            }
        }
        m_nProgressBar = bManeja;
    }
    return m_nProgressBar > 0;
}
