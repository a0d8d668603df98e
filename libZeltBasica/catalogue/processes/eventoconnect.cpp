/*
 * Describes the EventoConnect kind of map object, which links a signal to a handler and, for one
 * signal, to an action. The record at the centre carries the functions that decide which
 * properties show, which values they offer and how data of versions 0 and 1 are brought up to
 * date. Two further functions turn a signal into text: its own name and the names of the values it
 * passes to a handler. The numbers of EMISignalEventoConnect tie it all together, as index into
 * the texts and as bit in the masks.
 */
#include "eventoconnect.h"
#include "catalogue/reglas.h"
#include "model/values/vcenumlist.h"
#include <QCoreApplication>

// One text for each value of EMISignalEventoConnect, in the same order: entry 14, "Acción
// disparada", belongs to AccionDisparada. A new signal needs its text at the same position here,
// otherwise the texts after it shift.
static constexpr char const *aszSignals[] = {
    QT_TRANSLATE_NOOP("MapEventoConnectSignals", "Gana foco"),
    QT_TRANSLATE_NOOP("MapEventoConnectSignals", "Pierde foco"),
    QT_TRANSLATE_NOOP("MapEventoConnectSignals", "Tecla pulsada"),
    QT_TRANSLATE_NOOP("MapEventoConnectSignals", "Tecla soltada"),
    QT_TRANSLATE_NOOP("MapEventoConnectSignals", "Ratón: botón doble-click"),
    QT_TRANSLATE_NOOP("MapEventoConnectSignals", "Ratón: botón pulsado"),
    QT_TRANSLATE_NOOP("MapEventoConnectSignals", "Ratón: botón soltado"),
    QT_TRANSLATE_NOOP("MapEventoConnectSignals", "Ratón: movimiento"),
    QT_TRANSLATE_NOOP("MapEventoConnectSignals", "Ventana movida"),
    QT_TRANSLATE_NOOP("MapEventoConnectSignals", "Ventana redimensionada"),
    QT_TRANSLATE_NOOP("MapEventoConnectSignals", "Ítem: cambio de seleccionado"),
    QT_TRANSLATE_NOOP("MapEventoConnectSignals", "Post-Inicializado"),
    QT_TRANSLATE_NOOP("MapEventoConnectSignals", "Timer"),
    QT_TRANSLATE_NOOP("MapEventoConnectSignals", "Botón pulsado"),
    QT_TRANSLATE_NOOP("MapEventoConnectSignals", "Acción disparada"),
    QT_TRANSLATE_NOOP("MapEventoConnectSignals", "Ítem: activado"),
    QT_TRANSLATE_NOOP("MapEventoConnectSignals", "Ítem: simple-click"),
    QT_TRANSLATE_NOOP("MapEventoConnectSignals", "Ítem: doble-click"),
    QT_TRANSLATE_NOOP("MapEventoConnectSignals", "Drop finalizado"),
    QT_TRANSLATE_NOOP("MapEventoConnectSignals", "Edición iniciada"),
    QT_TRANSLATE_NOOP("MapEventoConnectSignals", "Edición aceptada"),
    QT_TRANSLATE_NOOP("MapEventoConnectSignals", "Edición cancelada"),
    QT_TRANSLATE_NOOP("MapEventoConnectSignals", "Value changed"),
    QT_TRANSLATE_NOOP("MapEventoConnectSignals", "Pre-Inicialización"),
    QT_TRANSLATE_NOOP("MapEventoConnectSignals", "Link clicked"),
    QT_TRANSLATE_NOOP("MapEventoConnectSignals", "Load started"),
    QT_TRANSLATE_NOOP("MapEventoConnectSignals", "Load progress"),
    QT_TRANSLATE_NOOP("MapEventoConnectSignals", "Load finished"),
    QT_TRANSLATE_NOOP("MapEventoConnectSignals", "Url changed"),
    QT_TRANSLATE_NOOP("MapEventoConnectSignals", "Ítem: pre cambio de seleccionado"),
    QT_TRANSLATE_NOOP("MapEventoConnectSignals", "Contents Changed (Obsoleta)"),
    QT_TRANSLATE_NOOP("MapEventoConnectSignals", "On close"),
    QT_TRANSLATE_NOOP("MapEventoConnectSignals", "On show"), QT_TRANSLATE_NOOP("MapEventoConnectSignals", "On hide"),
    QT_TRANSLATE_NOOP("MapEventoConnectSignals", "Pre-Edición aceptada"),
    QT_TRANSLATE_NOOP("MapEventoConnectSignals", "Pre-Edición cancelada"),
    QT_TRANSLATE_NOOP("MapEventoConnectSignals", "Vista activada"),
    QT_TRANSLATE_NOOP("MapEventoConnectSignals", "Vista añadida"),
    QT_TRANSLATE_NOOP("MapEventoConnectSignals", "Pre-Vista cerrada"),
    QT_TRANSLATE_NOOP("MapEventoConnectSignals", "Vista cerrada"),
    QT_TRANSLATE_NOOP("MapEventoConnectSignals", "Lista cambiada")
};
const VCTextosEnum _apszMOEventoConnectSignals("MapEventoConnectSignals", aszSignals);

static bool IsVisiblePropiedadEventoConnect(int nPropiedad, VCMapObjeto *pEvento)
{
    // The action has a meaning only for the signal AccionDisparada; the other rows show for every
    // signal.
    return nPropiedad != FilaEventoConnect::Accion || GetSignalEventoConnect(pEvento) == EMISignalEventoConnect::AccionDisparada;
}

static void GetItemsPropiedadEventoConnect(int nPropiedad, VCMapObjeto *pEvento, VCEnumList &lista)
{
    // The handlers on offer are the EventoSlot children of the main object the event belongs to,
    // not of the event itself. The other rows get the general list for references.
    if (nPropiedad == FilaEventoConnect::ManejadorDeEvento)
        AddItemsHijos(pEvento->GetObjetoPrincipal(), EMITipoMapObjeto::EventoSlot, lista, false);
    else
        GetItemsReferencia(nPropiedad, pEvento, lista);
}

// Gives the data types that the rows had in an old version, in stored order. Version 1 put a
// reference at row 2, so the identifier that was there in version 0 moved to row 3.
static EMITipoDeDato const *GetInfoVersion_MigracionEventoConnect(VCMapObjeto const *, unsigned short nVersion, int &nFilas)
{
    static constexpr EMITipoDeDato aeVersion0[] = {EMITipoDeDato::Identificador, EMITipoDeDato::Entero8, EMITipoDeDato::Identificador};
    static constexpr EMITipoDeDato aeVersion1[]
        = {EMITipoDeDato::Identificador, EMITipoDeDato::Entero8, EMITipoDeDato::Referencia, EMITipoDeDato::Identificador};
    // Only 0 and 1 are older than the current version 2, so whatever isn't 0 is taken as version
    // 1.
    nFilas = nVersion == 0 ? 3 : 4;
    return nVersion == 0 ? aeVersion0 : aeVersion1;
}

// Takes the values one version further, not straight to the current one. Version 0 data pass
// through here twice: first they get the rows of version 1, then the second step turns the first
// row into a path.
static bool Do_MigracionEventoConnect(VCMapObjeto const *pEvento, unsigned short nDesde, QList<void *> &antiguos, QList<void *> &nuevos)
{
    // The index is the old row, the value is the row in the next version. Old row 2 goes to 3,
    // which leaves the reference at row 2 without a source.
    static constexpr int anFilas0[] = {0, 1, 3};
    // -1 leaves row 0 out of the basic copy, because its type changes from identifier to string
    // and it's converted below.
    static constexpr int anFilas1[] = {-1, 1, 2, 3};
    pEvento->Do_MigracionBasica(nDesde, antiguos, nuevos, nDesde == 0 ? anFilas0 : anFilas1);
    // The casts rely on the first row being a VCIdentificadorPrimario in version 1 and a QString
    // in version 2. After a step from version 0 the new first row is still an identifier, so this
    // must not run then.
    if (nDesde == 1)                                                    // version 1 stored an identifier, now it is a path
        *static_cast<QString *>(nuevos.first()) = static_cast<VCIdentificadorPrimario const *>(antiguos.first())->GetTexto();
    return true;
}

// When the rows change, raise .nVersion and teach both migration functions the layout that was
// current until then; they have to agree on the number and order of its rows.
const VCMapinfo _MapinfoEventoConnect = {
    .eTipo = EMITipoMapObjeto::EventoConnect,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Conexión de evento"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Conexiones de eventos"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "EVENTOCONNECT"),
    .szClave = "mo_eventoconnect",
    .nMagic = 0x0FAE,
    .nVersion = 2,
    .nEstilo = VCMapinfo::SubObjeto | VCMapinfo::ParaCajaDeObjetos,
    .nEstiloMask = 0x1,
    .aPropiedades = aFilasEventoConnect,
    .nPropiedades = int(std::size(aFilasEventoConnect)),
    .anPosiciones = anPosicionesEventoConnect.data(),
    .IsVisiblePropiedad = IsVisiblePropiedadEventoConnect,
    .GetItemsPropiedad = GetItemsPropiedadEventoConnect,
    .GetInfoVersion_Migracion = GetInfoVersion_MigracionEventoConnect,
    .Do_Migracion = Do_MigracionEventoConnect,
    .GetObjetoPropiedad = GetObjetoPropiedadIdentificador,
};

QString GetDescripcionSignalEventoConnect(VCMapObjeto const *pEvento)
{
    return _apszMOEventoConnectSignals.Texto(int(GetSignalEventoConnect(pEvento)));
}

QStringList GetParametrosSignalEventoConnect(EMISignalEventoConnect eSignal)
{
    using ESignal = EMISignalEventoConnect;
    // Each row pairs a set of signals, one bit per signal number, with up to eight names. The
    // highest signal is 40, so the mask needs 64 bits. The mouse signals are given as a range and
    // therefore have to stay adjacent in the enum, 4 to 7.
    static constexpr struct { quint64 nSignals; char const *aszParametros[8]; } aFilas[] = {
        {Mascara(ESignal::TeclaPulsada, ESignal::TeclaSoltada),
         {QT_TRANSLATE_NOOP("MapEventoConnectParametros", "Nº tecla"),
          QT_TRANSLATE_NOOP("MapEventoConnectParametros", "Shift pulsado"),
          QT_TRANSLATE_NOOP("MapEventoConnectParametros", "Control pulsado"),
          QT_TRANSLATE_NOOP("MapEventoConnectParametros", "Alt pulsado"),
          QT_TRANSLATE_NOOP("MapEventoConnectParametros", "Texto")}},
        {MascaraRango(ESignal::RatonDobleClick, ESignal::RatonMovimiento),
         {QT_TRANSLATE_NOOP("MapEventoConnectParametros", "Nº botón"),
          QT_TRANSLATE_NOOP("MapEventoConnectParametros", "Shift pulsado"),
          QT_TRANSLATE_NOOP("MapEventoConnectParametros", "Control pulsado"),
          QT_TRANSLATE_NOOP("MapEventoConnectParametros", "Alt pulsado"),
          QT_TRANSLATE_NOOP("MapEventoConnectParametros", "Posición x"),
          QT_TRANSLATE_NOOP("MapEventoConnectParametros", "Posición y"),
          QT_TRANSLATE_NOOP("MapEventoConnectParametros", "Posición x global"),
          QT_TRANSLATE_NOOP("MapEventoConnectParametros", "Posición y global")}},
        {Mascara(ESignal::VentanaMovida),
         {QT_TRANSLATE_NOOP("MapEventoConnectParametros", "Posición x antigua"),
          QT_TRANSLATE_NOOP("MapEventoConnectParametros", "Posición y antigua"),
          QT_TRANSLATE_NOOP("MapEventoConnectParametros", "Posición x nueva"),
          QT_TRANSLATE_NOOP("MapEventoConnectParametros", "Posición y nueva")}},
        {Mascara(ESignal::VentanaRedimensionada),
         {QT_TRANSLATE_NOOP("MapEventoConnectParametros", "Anchura antigua"),
          QT_TRANSLATE_NOOP("MapEventoConnectParametros", "Altura antigua"),
          QT_TRANSLATE_NOOP("MapEventoConnectParametros", "Anchura nueva"),
          QT_TRANSLATE_NOOP("MapEventoConnectParametros", "Altura nueva")}},
        {Mascara(ESignal::ItemCambioSeleccionado),
         {QT_TRANSLATE_NOOP("MapEventoConnectParametros", "Nuevo nº ítem de la lista")}},
        {Mascara(ESignal::LinkClicked, ESignal::UrlChanged),
         {QT_TRANSLATE_NOOP("MapEventoConnectParametros", "Url")}},
        {Mascara(ESignal::LoadProgress),
         {QT_TRANSLATE_NOOP("MapEventoConnectParametros", "Porcentaje progreso")}},
        {Mascara(ESignal::LoadFinished),
         {QT_TRANSLATE_NOOP("MapEventoConnectParametros", "OK")}},
    };
    QStringList parametros;
    // For TeclaPulsada, number 2, just the first row has the bit set and the result is its five
    // names, in table order. Signals that are in no row, such as Timer, give an empty list.
    for (auto const &fila : aFilas) {
        for (char const *sz : fila.aszParametros) {
            // Rows with fewer than eight names end in null pointers, which are skipped.
            if (sz && EnMascara(int(eSignal), fila.nSignals))
                parametros.append(QCoreApplication::translate("MapEventoConnectParametros", sz));
        }
    }
    return parametros;
}
