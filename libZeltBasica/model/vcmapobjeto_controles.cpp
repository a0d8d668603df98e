// Paths to the controls inside an object, event handlers, and progress bars.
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
// FORM.CONTROL.SUBCONTROL.CONTROL … A path with a full stop in front begins at the main frame of
// the box; its first part stands for the frame.

static constexpr char szMarcoPrincipal[] = "AUTOEXEC";
// AnalizarIdCompuestoControl() accepts this name as the first part below a frame and returns the
// frame itself, with no lookup of a dock.
static constexpr char szBarraEstado[] = "STATUS_BAR";

using ListaObjetos = QList<VCMapObjeto const *>;

// Passes the pointer through and records it only if it isn't null, so that a lookup can be wrapped
// in it. AnalizarIdCompuestoControl() relies on this: the size of objetos tells how far the path
// could be followed.
static VCMapObjeto const *Anota(VCMapObjeto const *pObjeto, ListaObjetos &objetos)
{
    if (pObjeto)
        objetos.append(pObjeto);
    return pObjeto;
}

// Compares the identifiers of the resolved objects, not the stored ids. Ids that resolve to no
// object are skipped, and the first match wins.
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

// Follows one part of a path and appends the objects on the way. Returns null if the part leads to no object.
static VCMapObjeto const *Paso(VCMapObjeto const *pObjeto, VCIdentificadorPrimario const &id, ListaObjetos &objetos)
{
    // The kind of the current object decides where id is looked up. The result is the object from
    // which the next part continues, which isn't always the object that was recorded.
    switch (pObjeto->GetTipo()) {
    case EMITipoMapObjeto::Rejilla: return Anota(pObjeto->GetObjeto(EMITipoMapObjeto::Columna, id), objetos);
    case EMITipoMapObjeto::Formulario: return Anota(pObjeto->GetObjeto(EMITipoMapObjeto::Control, id), objetos);
    case EMITipoMapObjeto::Control: {
        if (EsTipoContenedorFormulariosControl(pObjeto))
            return Anota(pObjeto->GetObjeto(EMITipoMapObjeto::Subcontrol, id), objetos);
        // The path has no part for the view or form that the control shows: id names an object inside this view or form.
        const EMITipoControl eTipo = GetTipoControl(pObjeto);
        // Only a data view and a scroll area lead on to another object here. With other controls
        // the path can't go further and the step fails.
        VCMapObjeto const *pMostrado = eTipo == EMITipoControl::VistaDeDatos ? GetMapObjetoPVCFinalControl(pObjeto)
            : eTipo == EMITipoControl::AreaDeScroll                          ? GetMapObjetoComandoControl(pObjeto)
                                                                             : nullptr;
        // Paso() runs again on the shown object with the same id. The shown object isn't recorded,
        // because no part of the path names it. Refusing a control here limits the recursion to
        // one level, as the other kinds don't call Paso() again.
        return pMostrado && pMostrado->GetTipo() != EMITipoMapObjeto::Control ? Paso(pMostrado, id, objetos) : nullptr;
    }
    case EMITipoMapObjeto::Subcontrol: {
        // The form of the subcontrol is passed over in the same way: id names a control in it, and
        // only that control is recorded.
        VCMapObjeto const *pFormulario = GetMapObjetoFormularioSubcontrol(pObjeto);
        return pFormulario ? Anota(pFormulario->GetObjeto(EMITipoMapObjeto::Control, id), objetos) : nullptr;
    }
    case EMITipoMapObjeto::MultiVista: return Anota(PasoMultiVista(pObjeto, id), objetos);
    case EMITipoMapObjeto::Marco: {
        // The dock is recorded, but the walk goes on from the object that the dock refers to. For
        // a frame, the last entry of objetos therefore differs from the returned object.
        VCMapObjeto const *pDock = Anota(pObjeto->GetObjeto(EMITipoMapObjeto::Dock, id), objetos);
        return pDock ? GetIdObjetoDock(pDock).GetMapObjeto() : nullptr;
    }
    case EMITipoMapObjeto::BlocFormularios: {
        // The block refers to a single form, so there is nothing to search: the part must be equal
        // to the identifier of that form.
        VCMapObjeto const *pFormulario = GetEstibador()->GetObjeto(EMITipoMapObjeto::Formulario, GetFormularioBlocFormularios(pObjeto));
        return pFormulario && pFormulario->GetIdentificador() == id ? Anota(pFormulario, objetos) : nullptr;
    }
    // Other kinds absorb the part: the object is returned unchanged and nothing is recorded, so
    // further parts also end at this object.
    default: return pObjeto;
    }
}

// Searches the box of the object where the path starts. Null if that object has no box or the box
// has no such frame.
static VCMapObjeto const *GetMarcoPrincipal(VCMapObjeto const *pObjeto)
{
    VCMapCaja const *pCaja = pObjeto->GetCaja();
    return pCaja ? pCaja->GetObjeto(EMITipoMapObjeto::Marco, VCIdentificadorPrimario(szMarcoPrincipal)) : nullptr;
}

// Splits a path. If it begins at the main frame, omits the part that stands for the frame.
static QStringList Partes(QString const &szPath, bool &bDesdeMarco)
{
    bDesdeMarco = szPath.startsWith(QLatin1Char('.'));
    QStringList aszPartes;
    PartirIDCampo(bDesdeMarco ? szPath.mid(1) : szPath, aszPartes);
    // The text of the removed part isn't compared with the frame's name. ".AUTOEXEC.D.C" gives D
    // and C with bDesdeMarco true; "D.C" gives the same parts with bDesdeMarco false.
    if (bDesdeMarco && !aszPartes.isEmpty())
        aszPartes.removeFirst();
    return aszPartes;
}

// Doesn't clear objetos, since the callers may already have put the main frame in it. An empty
// list of parts returns this object. After a failure, objetos keeps what was found up to that
// point.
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

// Clears objetos first, so the list describes this path only. If the path begins at the main
// frame, the frame becomes the first entry; if there is no such frame, the result is null and the
// list stays empty.
VCMapObjeto const *VCMapObjeto::ObtenerObjetosFromIdCompuestoControl(QString const &szPath, ListaObjetos &objetos) const
{
    objetos.clear();
    bool bDesdeMarco;
    const QStringList aszPartes = Partes(szPath, bDesdeMarco);
    VCMapObjeto const *pDesde = bDesdeMarco ? Anota(GetMarcoPrincipal(this), objetos) : this;
    return pDesde ? pDesde->ObtenerObjetosFromIdCompuestoControl(aszPartes, objetos) : nullptr;
}

// Follows the same route as the method above, but explains a failure in szError. After a success
// szError is empty.
VCMapObjeto const *VCMapObjeto::AnalizarIdCompuestoControl(QString const &szPath, ListaObjetos &objetos, QString &szError) const
{
    objetos.clear();
    szError.clear();
    // An empty path stands for the object itself and isn't an error; objetos stays empty.
    if (szPath.isEmpty())
        return this;
    bool bDesdeMarco;
    QStringList aszPartes = Partes(szPath, bDesdeMarco);
    VCMapObjeto const *pDesde = bDesdeMarco ? Anota(GetMarcoPrincipal(this), objetos) : this;
    // Only a path with a full stop in front can get here, because the other start is this object.
    if (!pDesde) {
        VCMapCaja const *pCaja = GetCaja();
        QString szMarco;
        GetMapInfoNombreSingular(EMITipoMapObjeto::Marco, szMarco);
        szError = QCoreApplication::translate("VCMapObjeto", "El proyecto %1 no tiene %2 %3")
                      .arg(pCaja ? pCaja->m_szNombre : QString(), szMarco, QLatin1String(szMarcoPrincipal));
        return nullptr;
    }
    // The parts after the status bar aren't checked. This also applies to a path without a full
    // stop if this object is a frame.
    if (pDesde->GetTipo() == EMITipoMapObjeto::Marco && !aszPartes.isEmpty() && aszPartes.first() == QLatin1String(szBarraEstado))
        return pDesde;
    if (VCMapObjeto const *pObjeto = pDesde->ObtenerObjetosFromIdCompuestoControl(aszPartes, objetos))
        return pObjeto;

    // Puts back the part that Partes() removed, so that parts and recorded objects have the same
    // index again.
    if (bDesdeMarco)
        aszPartes.prepend(QLatin1String(szMarcoPrincipal));            // objetos also begins with the frame
    // The number of recorded objects is the index of the part that failed. For ".AUTOEXEC.D.X"
    // with D found and X not, objetos holds the frame and D, so the message names part 3, X. The
    // "?" appears if every part has an entry, as when the last part is a dock whose object can't
    // be found.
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
    // An object without a list of events gives null, like a list in which the predicate es accepts
    // nothing. The first accepted event wins.
    if (VCContenedorMapObjetos::Subcaja const *pEventos = pObjeto->GetSubcaja(EMITipoMapObjeto::EventoConnect)) {
        for (VCMapObjeto const *pEvento : *pEventos) {
            if (es(pEvento))
                return pEvento;
        }
    }
    return nullptr;
}

// The event holds only the identifier of its handler; the handler itself is looked up in the same
// object. A null event gives null, so callers can pass on a failed search directly.
static VCMapObjeto const *GetManejador(VCMapObjeto const *pObjeto, VCMapObjeto const *pEvento)
{
    return pEvento ? pObjeto->GetObjeto(EMITipoMapObjeto::EventoSlot, GetIDSlotEventoConnect(pEvento)) : nullptr;
}

VCMapObjeto const *VCMapObjeto::GetEventoConnect(EMISignalEventoConnect eSignal) const
{
    // An empty path matches only events that name no control, so the signals of inner controls are
    // left out.
    return GetEventoConnect(eSignal, QString());
}

VCMapObjeto const *VCMapObjeto::GetEventoConnect(EMISignalEventoConnect eSignal, QString const &szControl) const
{
    return BuscaEvento(this, [&](VCMapObjeto const *pEvento) {
        // The path is compared as text and isn't resolved: it must be written exactly as in the
        // event.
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

// True if CreaVariablesEventParam() can create the variables that give an event handler the sender and the parameters.
bool VCMapObjeto::PuedeCrearVariablesEventParam() const
{
    // The object must lie directly in a box, and its kind must accept both variables and event
    // handlers.
    return m_pParent && m_pParent->GetTipoContenedor() == VCContenedorMapObjetos::Caja
        && EsSubObjetoDelObjeto(m_eTipo, EMITipoMapObjeto::Variable) && EsSubObjetoDelObjeto(m_eTipo, EMITipoMapObjeto::EventoSlot);
}

// Adds only what is missing. Variables that already exist stay as they are and aren't appended to
// the list; if none was missing, the result is false. A second call thus creates nothing.
bool VCMapObjeto::CreaVariablesEventParam(QList<VCMapObjeto *> &variables)
{
    if (!PuedeCrearVariablesEventParam())
        return false;
    QList<QByteArray> nombres {"EVENT_PARAMS", "EVENT_SENDER_ID"};
    // A grid also gets a variable for the column, so a new grid receives three variables and
    // another object two.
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

// True if an active instruction in this object reports progress. Caches the first result. Any thread can call this.
bool VCMapObjeto::ManejaProgressBar() const
{
    // Negative means not yet searched, 0 no, 1 yes. Threads that arrive together may each do the
    // search, but they store the same result.
    if (m_nProgressBar < 0) {
        bool bManeja = false;
        if (Sublista const *pInstrucciones = GetSublista(EMITipoMapObjeto::Instruccion)) {
            for (VCMapObjeto const *pInstr : *pInstrucciones) {
                // The recursive call covers instructions nested in this one, and each of them
                // caches its own answer.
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
