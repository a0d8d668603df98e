// The server rebuilds the data or the indexes of a table. The client waits, and can show the progress.
#include "memory/vcruntablamemclient.h"
#include "model/vcmapobjeto.h"
#include "protocol/sockets/vcsocketexception.h"
#include "services/dialogs/vcprogressmodaldialog.h"
#include "session/operacionesrun.h"
#include "vcmainsucursalrundata.h"
#include <QAbstractSocket>
#include <QCoreApplication>

namespace {
// What distinguishes one rebuild from another; Regenera() does the common part. It calls describe
// only with a text that is not empty, because the phase functions read the first character
// unchecked.
struct VCRegeneracion
{
    EOperacionRun eOperacion;
    QString szTitulo;
    QString szObjeto;
    std::function<QString(QString const &)> describe;    // makes a text for the user from the server's progress text
};
}

// Falls back to the identifier if the object is unknown or has no name, so that the dialog can
// still tell which one is meant.
static QString NombreOId(VCMapObjeto const *pObjeto, VCIdentificadorPrimario const &id)
{
    return pObjeto && !pObjeto->GetNombre().isEmpty() ? pObjeto->GetNombre() : id.GetTexto();
}

// Describes the phase, which is the first character of the server's progress text.
static QString FaseDeIndice(QString const &szIndice, QString const &szTexto)
{
    QString szFase;
    // An unknown phase leaves szFase empty, and the description then shows just the index.
    switch (szTexto.at(0).toLatin1()) {
    case '0': szFase = VCMainSucursalRunData::tr("Leyendo fichas"); break;
    case '1': szFase = VCMainSucursalRunData::tr("Ordenando claves"); break;
    case '2': szFase = VCMainSucursalRunData::tr("Indexando claves"); break;
    }
    return VCMainSucursalRunData::tr("Indice %1: %2").arg(szIndice, szFase);
}

static QString FaseDeDatos(QString const &szTexto)
{
    switch (szTexto.at(0).toLatin1()) {
    case 'C': return VCMainSucursalRunData::tr("Reparando contenedor");
    case 'D': return VCMainSucursalRunData::tr("Reparando área de datos");
    default: return QString();
    }
}

static bool Regenera(VCMainSucursalRunData &sucursal, VCRegeneracion const &regeneracion, VCIdentificadorPrimario const &id, bool bProgreso,
                     QWidget *pParent)
{
    VCLlamadaRun llamada(sucursal, regeneracion.eOperacion);
    // The rebuild of a complex index passes the index's identifier here, in the place of a
    // table's.
    llamada.Tabla(id);
    if (!bProgreso)
        return llamada.Ejecuta();
    // The blanks make the dialog wide enough for the descriptions.
    VCProgressModalDialog dialogo(regeneracion.szObjeto + QString(64, QLatin1Char(' ')), VCMainSucursalRunData::tr("Cancelar"), 100, pParent);
    dialogo.setWindowTitle(regeneracion.szTitulo);
    dialogo.m_szSeccion = regeneracion.szObjeto;
    dialogo.presentar();
    dialogo.setValue(0);
    // The function refers to the dialog and to regeneracion, so it is valid only while this call
    // of Regenera() runs. Without bProgreso it is not set, and the user cannot cancel.
    llamada.m_avance = [&](int nPorcentaje, QString const &szTexto) {
        // A report without text moves the bar and keeps the last description.
        if (!szTexto.isEmpty())
            dialogo.setDescripcion(regeneracion.describe(szTexto));
        dialogo.setValue(nPorcentaje);
        if (dialogo.wasCanceled())                       // closes the connection, because the server is still sending
            throw VCSocketException(QAbstractSocket::OperationError, "Operación cancelada");
    };
    const bool bHecha = llamada.Ejecuta();
    // The last report may lie below the maximum. After a failure the bar stays where it was.
    if (bHecha)
        dialogo.setValue(dialogo.maximum());
    return bHecha;
}

bool VCMainSucursalRunData::RegenerarIndicesTabla(Id const &idTabla, bool bProgreso, QWidget *pParent)
{
    // If the table belongs in memory but is not there, there is nothing to rebuild and the result
    // is true.
    if (EsTablaEnMemoria(idTabla))
        return !GetTablaEnMemoria(idTabla) || GetTablaEnMemoria(idTabla)->RegenerarIndicesTabla(bProgreso, pParent);
    VCMapObjeto const *pTabla = GetMapTabla(idTabla);
    const auto describe = [pTabla](QString const &szTexto) {
        // The identifier of the index starts at the third character. With "1 ABC", the '1' gives
        // "Ordenando claves" and "ABC" is looked up in the table's map; if it isn't found, "ABC"
        // itself is shown.
        const Id idIndice(szTexto.mid(2));
        return FaseDeIndice(NombreOId(pTabla ? pTabla->GetObjeto(EMITipoMapObjeto::Indice, idIndice) : nullptr, idIndice), szTexto);
    };
    return Regenera(*this, {eOpRegenerarIndicesTabla, tr("Regeneración de índices"), tr("Tabla %1").arg(NombreOId(pTabla, idTabla)), describe},
                    idTabla, bProgreso, pParent);
}

bool VCMainSucursalRunData::RegenerarDatosTabla(Id const &idTabla, bool bProgreso, QWidget *pParent)
{
    if (EsTablaEnMemoria(idTabla))
        return !GetTablaEnMemoria(idTabla) || GetTablaEnMemoria(idTabla)->RegenerarDatosTabla(bProgreso, pParent);
    const QString szTabla = tr("Tabla %1").arg(NombreOId(GetMapTabla(idTabla), idTabla));
    // FaseDeDatos() needs only the progress text, so it is passed directly, without a lambda that
    // adds a name.
    return Regenera(*this, {eOpRegenerarDatosTabla, tr("Regeneración de datos"), szTabla, FaseDeDatos}, idTabla, bProgreso, pParent);
}

bool VCMainSucursalRunData::RegenerarIndiceComplejo(Id const &idIndice, bool bProgreso, QWidget *pParent)
{
    const QString szNombre = NombreOId(GetMapIndiceComplejo(idIndice), idIndice);
    // Only one index is rebuilt, so its name is fixed and the text after the phase is not read.
    // The reference to szNombre holds because Regenera() returns before this function does.
    const auto describe = [&szNombre](QString const &szTexto) { return FaseDeIndice(szNombre, szTexto); };
    return Regenera(*this, {eOpRegenerarIndiceComplejo, tr("Regeneración de indice complejo"), tr("Indice %1").arg(szNombre), describe},
                    idIndice, bProgreso, pParent);
}
