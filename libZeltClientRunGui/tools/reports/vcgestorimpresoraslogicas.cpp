/*
 * Keeps a map from logical printers to printers of this machine, and moves it between memory and
 * one file for each project and server. Registering a project reads its file into the map. The
 * user's changes go to the map alone and set a flag; SaveAll(), which also runs when the
 * application is about to quit, writes the files of the registered projects if the flag is set.
 * Entries are added, replaced and removed under the mutex, and the lookups for other threads hold
 * it too. The remaining readers don't lock, so they must run on the thread that makes the changes.
 */
#include "vcgestorimpresoraslogicas.h"
#include "boxes/vcmapcaja.h"
#include "ficheros.h"
#include "flujo.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include "services/carpetasusuario.h"
#include <QCoreApplication>
#include <QDir>

VCGestorImpresorasLogicas *GetGestorImpresorasLogicas()
{
    // Both statics are initialized once, on the first call, so the save on quitting is connected
    // once. Without an application object at that moment nothing is connected, and only direct
    // calls of SaveAll() write the files.
    static VCGestorImpresorasLogicas *const pGestor = [] {
        static VCGestorImpresorasLogicas gestor;
        // Not in a destructor, which would run when Qt has already ended.
        if (QCoreApplication::instance())
            QObject::connect(QCoreApplication::instance(), &QCoreApplication::aboutToQuit, [] { gestor.SaveAll(); });
        return &gestor;
    }();
    return pGestor;
}

// --- Projects and their files ------------------------------------------------------------------------------------------

void VCGestorImpresorasLogicas::GetPathDir(QString const &szServidor, QString &szPath)
{
    QString szDireccion;
    VCKrtlBlockingSocket::GetServerSinProtocolo(szServidor, szDireccion);
    GetPathDirKorlan(szPath);
    // Windows doesn't allow a colon in a folder name, so the address host:6690 gives
    // printers/host_6690/.
    szPath += QLatin1String("printers/") + szDireccion.replace(QLatin1Char(':'), QLatin1Char('_')) + QLatin1Char('/');
}

QString VCGestorImpresorasLogicas::GetVil(QString const &szCaja)
{
    // Replaces the last four characters, whatever they are: ventas.vca gives ventas.kil. chopped()
    // needs a length within the string, hence qMin(); a name of four characters or fewer gives
    // just .kil.
    return szCaja.chopped(qMin(4, szCaja.size())) + QLatin1String(".kil");
}

void VCGestorImpresorasLogicas::RegistrarProyecto(QString const &szServidor, VCMapCaja const *pCaja)
{
    // The identifier becomes a file name in GetVil(), so a box that fails EsNombrePlano() is
    // neither registered nor loaded.
    if (!pCaja->GetNumeroObjetos(EMITipoMapObjeto::ImpresoraLogica) || !EsNombrePlano(pCaja->m_szID))
        return;
    for (int i = 0; i < m_aszCajas.size(); i++) {
        if (m_aszServidores[i] == szServidor && m_aszCajas[i] == pCaja->m_szID)
            return;                                       // already registered
    }
    // The two lists must grow together, because SaveAll() pairs them by index.
    m_aszServidores.append(szServidor);
    m_aszCajas.append(pCaja->m_szID);
    LoadPrintersProyecto(szServidor, pCaja->m_szID);
}

// The file contains -1, a count and, for each logical printer, its identifier in the box, the printer and the paper source.
// Older files begin with the count, and their paper sources are single bytes.
void VCGestorImpresorasLogicas::LoadPrintersProyecto(QString const &szServidor, QString const &szCaja)
{
    QString szPath;
    GetPathDir(szServidor, szPath);
    QFile fichero(szPath + GetVil(szCaja));
    if (!fichero.open(QIODevice::ReadOnly))
        return;
    VCFlujo flujo(&fichero);
    qint32 nCuantas = 0;
    flujo >> nCuantas;
    // A first value of 3 means an older file with three entries; -1 followed by 3 means the same
    // number in the current format.
    const bool bAntiguo = nCuantas != -1;
    if (!bAntiguo)
        flujo >> nCuantas;
    const QMutexLocker cierre(&m_mutex);
    // Entries go into the map one by one, so those read before a damaged place remain. A negative
    // count is taken as 0. Loading doesn't set m_bModificado, as the map then only repeats what is
    // on disk.
    const bool bEntero = LeeContados(flujo, quint32(qMax(0, nCuantas)), [&](QDataStream &f) {
        VCIdentificadorPrimario id;
        Asignada asignada {};
        f >> id >> asignada.szNombre;
        quint8 nByte = 0;
        qint32 nBandeja = 0;
        // The width must match the format, or all following entries would be read from the wrong
        // position.
        if (bAntiguo)
            f >> nByte;
        else
            f >> nBandeja;
        asignada.nBandeja = bAntiguo ? nByte : nBandeja;
        VCIdentificadorRef impresora;
        if (f.status() == QDataStream::Ok && impresora.Componer(szCaja, id))
            m_asignadas[impresora] = asignada;
    });
    if (!bEntero) {                                       // damaged: keeps a copy, because the next change replaces the file
        // QFile::copy() doesn't overwrite, so an earlier copy has to go first.
        QFile::remove(fichero.fileName() + QLatin1String(".bak"));
        QFile::copy(fichero.fileName(), fichero.fileName() + QLatin1String(".bak"));
    }
}

static bool EsDeCaja(VCIdentificadorRef const &impresora, QString const &szCaja, VCIdentificadorPrimario &id)
{
    QString szSuCaja;
    impresora.Partir(szSuCaja, id);
    return szSuCaja == szCaja;
}

bool VCGestorImpresorasLogicas::SavePrintersProyecto(QString const &szServidor, QString const &szCaja) const
{
    QString szPath;
    GetPathDir(szServidor, szPath);
    QDir().mkpath(szPath);
    return EscribeFichero(szPath + GetVil(szCaja), [&](QIODevice &destino) {
        VCFlujo flujo(&destino);
        // The count comes from the same EsDeCaja() test as the loop below, so it matches the
        // entries written. A project with no assignments left still gets a file, with count 0;
        // otherwise the removed ones would return at the next load.
        flujo << qint32(-1) << qint32(GetNumeroPrintersProyecto(szCaja));
        VCIdentificadorPrimario id;
        for (auto const &par : m_asignadas) {
            if (EsDeCaja(par.first, szCaja, id))
                flujo << id << par.second.szNombre << qint32(par.second.nBandeja);
        }
        return flujo.status() == QDataStream::Ok;
    });
}

void VCGestorImpresorasLogicas::SaveAll()
{
    if (!m_bModificado)
        return;
    // Cleared before the loop, so that a failure can set it again. The other projects are still
    // saved after a failure.
    m_bModificado = false;
    for (int i = 0; i < m_aszCajas.size(); i++) {
        if (!SavePrintersProyecto(m_aszServidores[i], m_aszCajas[i]))
            m_bModificado = true;                         // the next save tries again
    }
}

int VCGestorImpresorasLogicas::GetNumeroPrintersProyecto(QString const &szCaja) const
{
    VCIdentificadorPrimario id;
    return int(std::count_if(m_asignadas.begin(), m_asignadas.end(), [&](auto const &par) { return EsDeCaja(par.first, szCaja, id); }));
}

void VCGestorImpresorasLogicas::CalculaListaProyectos(QStringList &aszCajas) const
{
    for (auto const &par : m_asignadas) {
        QString szCaja;
        VCIdentificadorPrimario id;
        par.first.Partir(szCaja, id);
        // Entries already in the caller's list stay and aren't repeated.
        if (!szCaja.isEmpty() && !aszCajas.contains(szCaja))
            aszCajas.append(szCaja);
    }
}

// --- Printers ----------------------------------------------------------------------------------------------------------

bool VCGestorImpresorasLogicas::SystemBuscarPrinter(QString const &szNombre, QPrinterInfo &info)
{
    const QList<QPrinterInfo> instaladas = QPrinterInfo::availablePrinters();
    for (QPrinterInfo const &instalada : instaladas) {
        if (instalada.printerName() == szNombre) {
            info = instalada;
            return true;
        }
    }
    return false;
}

QPrinterInfo const *VCGestorImpresorasLogicas::GetPrinter(VCIdentificadorRef const &impresora) const
{
    const auto it = m_asignadas.find(impresora);
    // Looks for the printer among the installed ones on each call and refreshes the stored info,
    // even though the method is const. This write isn't locked, so other threads must use
    // GetNombrePrinter() instead.
    return it != m_asignadas.end() && SystemBuscarPrinter(it->second.szNombre, it->second.info) ? &it->second.info : nullptr;
}

QString VCGestorImpresorasLogicas::GetNombrePrinter(VCIdentificadorRef const &impresora) const
{
    const QMutexLocker cierre(&m_mutex);
    const auto it = m_asignadas.find(impresora);
    return it != m_asignadas.end() ? it->second.szNombre : QString();
}

QPrinter::PaperSource VCGestorImpresorasLogicas::GetPaperSource(VCIdentificadorRef const &impresora) const
{
    const QMutexLocker cierre(&m_mutex);
    const auto it = m_asignadas.find(impresora);
    // Without an assignment the result is 0, which is QPrinter::OnlyOne.
    return QPrinter::PaperSource(it != m_asignadas.end() ? it->second.nBandeja : 0);
}

void VCGestorImpresorasLogicas::AddPrinter(VCIdentificadorRef const &impresora, QPrinterInfo const &info, QPrinter::PaperSource eBandeja)
{
    const QMutexLocker cierre(&m_mutex);
    // Replaces the whole entry, so a caller that changes only the printer or only the paper source
    // must pass the other value again.
    m_asignadas[impresora] = {info.printerName(), int(eBandeja), info};
    m_bModificado = true;
}

void VCGestorImpresorasLogicas::RemovePrinter(VCIdentificadorRef const &impresora)
{
    const QMutexLocker cierre(&m_mutex);
    // erase() returns 0 if there was no assignment, and then there is nothing to save.
    if (m_asignadas.erase(impresora))
        m_bModificado = true;
}
