/*
 * Delivers a message to the outputs chosen by bit flags: a message box, standard output, a log
 * file or Qt signals. The Send() overloads fill in the default outputs or title and end in
 * EnviaMsg(), which serves the outputs one after another. A signal output without a connected slot
 * may pass its message on to the default outputs. Boxes requested outside the GUI thread go
 * through a queue that the GUI thread empties. One mutex covers standard output and the log file,
 * for writing and for reading back.
 */
#include "vcgestormensajes.h"
#include "services/dialogs/vcmessagebox.h"
#include "services/memoria.h"
#include <QApplication>
#include <QDateTime>
#include <QFile>
#include <QLocale>
#include <QMetaMethod>
#include <QTextStream>
#include <deque>

int VCGestorMensajes::m_nVerboseLevel = 0;

static constexpr int nSalidasConRelevo = VCGestorMensajes::Salida1 | VCGestorMensajes::Salida2 | VCGestorMensajes::SalidaError;

// Each row has its signal twice: as a string, to match the slot names that callers pass to
// ConnectOutput(), and as a member pointer, for emitting and for asking whether a slot is
// connected.
static const struct { int nSalida; char const *pszSignal; void (VCGestorMensajes::*signal)(const QString &, int); } aSignals[] = {
    {VCGestorMensajes::Salida1, SIGNAL(sigOutput1(QString,int)), &VCGestorMensajes::sigOutput1},
    {VCGestorMensajes::Salida2, SIGNAL(sigOutput2(QString,int)), &VCGestorMensajes::sigOutput2},
    {VCGestorMensajes::SalidaError, SIGNAL(sigOutput3(QString,int)), &VCGestorMensajes::sigOutput3},
    {VCGestorMensajes::SalidaDebug, SIGNAL(sigOutputDebug(QString,int)), &VCGestorMensajes::sigOutputDebug},
    {VCGestorMensajes::SalidaErrorLog, SIGNAL(sigOutputDebugErrorLog(QString,int)), &VCGestorMensajes::sigOutputDebugErrorLog},
};

namespace {
// Message boxes that other threads ask for, shown one after another. Those threads don't wait, since the
// GUI thread may be waiting for them. If the same text is already queued, it is only counted: a loop that
// has lost its server can ask for thousands.
class VCCajasDeOtrosHilos
{
public:
    struct Caja {
        QString szTexto, szTitulo;
        VCGestorMensajes::ETipoMensaje eTipo;
        unsigned int nSegundos;
        int nVeces = 1;
    };

    // Only the text is compared, so a repeated request keeps the title, type and time of the
    // first. A box already taken out by MuestraPrimera() is no longer found here, so its text is
    // queued anew.
    void Pide(Caja const &caja)
    {
        const QMutexLocker cierre(&m_mutex);
        const auto it = std::find_if(m_esperan.begin(), m_esperan.end(), [&caja](Caja const &otra) { return otra.szTexto == caja.szTexto; });
        if (it != m_esperan.end()) {
            it->nVeces++;
            return;
        }
        m_esperan.push_back(caja);
        // exchange() returns the old value: only the request that finds no turn running starts
        // one. MuestraPrimera() picks up the others.
        if (!std::exchange(m_bEnTurno, true))
            DaTurno();
    }

private:
    // The queued call runs from the event loop of the thread that qApp lives in, so this can be
    // called with the mutex held.
    void DaTurno() { QMetaObject::invokeMethod(qApp, [this] { MuestraPrimera(); }, Qt::QueuedConnection); }
    void MuestraPrimera()
    {
        QMutexLocker cierre(&m_mutex);
        Caja caja = m_esperan.front();
        m_esperan.pop_front();
        // The mutex is free while the box is open, so that other threads can go on queueing.
        // m_bEnTurno stays true meanwhile, which keeps them from starting a second turn.
        cierre.unlock();
        // Three requests with one text give one box: nVeces starts at 1, is raised twice and shows
        // as 3.
        if (caja.nVeces > 1)
            caja.szTexto += QLatin1String("\n\n") + VCGestorMensajes::tr("Ha ocurrido %1 veces.").arg(QLocale().toString(caja.nVeces));
        GetGestorMensajes()->MensajeBox(caja.szTexto, caja.szTitulo, caja.eTipo, caja.nSegundos);
        cierre.relock();
        m_bEnTurno = !m_esperan.empty();
        // A new queued call instead of a loop lets the event loop handle other events between two
        // boxes.
        if (m_bEnTurno)
            DaTurno();
    }

    QMutex m_mutex;
    std::deque<Caja> m_esperan;                                      // queued; without the one that is shown
    bool m_bEnTurno = false;                                         // true: one is shown, or about to be shown
} cajasDeOtrosHilos;
}

void VCGestorMensajes::Init(int nSalidas, QString const &szTitulo)
{
    m_nSalidas = nSalidas;
    m_szTitulo = szTitulo;
}

void VCGestorMensajes::InitSalidaFichero(QString const &szPath, bool bDiario, QString const &szTitulo)
{
    // From here on Send() without explicit outputs writes to the log file alone.
    Init(SalidaFichero, szTitulo);
    m_szPath = szPath;
    m_bDiario = bDiario;
}

void VCGestorMensajes::Send(QString const &szTexto, ETipoMensaje eTipo, unsigned int nSegundos)
{
    EnviaMsg(m_nSalidas, szTexto, m_szTitulo, eTipo, nSegundos);
}

void VCGestorMensajes::Send(QString const &szTexto, QString const &szTitulo, ETipoMensaje eTipo, unsigned int nSegundos)
{
    EnviaMsg(m_nSalidas, szTexto, szTitulo, eTipo, nSegundos);
}

void VCGestorMensajes::Send(int nSalidas, QString const &szTexto, ETipoMensaje eTipo, unsigned int nSegundos)
{
    EnviaMsg(nSalidas, szTexto, m_szTitulo, eTipo, nSegundos);
}

void VCGestorMensajes::Send(int nSalidas, QString const &szTexto, QString const &szTitulo, ETipoMensaje eTipo, unsigned int nSegundos)
{
    EnviaMsg(nSalidas, szTexto, szTitulo, eTipo, nSegundos);
}

void VCGestorMensajes::EnviaMsg(int nSalidas, QString const &szTexto, QString const &szTitulo, ETipoMensaje eTipo, unsigned int nSegundos)
{
    if (nSalidas & SalidaVentana)
        MensajeBox(szTexto, szTitulo, eTipo, nSegundos);
    if (nSalidas & SalidaEstandar) {
        // Locked for this block only: EscribeLinea() locks the same mutex, which isn't recursive,
        // and slots called further down may send messages themselves.
        QMutexLocker cierre(&m_mutex);
        QTextStream(stdout) << szTexto;
    }
    if (nSalidas & SalidaFichero)
        EscribeLinea(szTexto, szTitulo, eTipo);
    for (auto const &fila : aSignals) {
        if (!(nSalidas & fila.nSalida))
            continue;
        if (isSignalConnected(QMetaMethod::fromSignal(fila.signal))) {
            // The signal has no parameter for a title, so this output gets it as a first line
            // before the text. The other signals go without it.
            const bool bConTitulo = fila.nSalida == SalidaErrorLog && !szTitulo.isEmpty();
            emit(this->*fila.signal)(bConTitulo ? szTitulo + QLatin1String("\n\t") + szTexto : szTexto, eTipo);
        } else if (fila.nSalida & nSalidasConRelevo) {
            // Example: with the defaults SalidaVentana | SalidaError (1 + 64 = 65) the 64 is
            // masked out and the message goes to the window. Defaults made up of these outputs
            // alone leave 0, and standard output steps in.
            const int nRelevo = m_nSalidas & ~nSalidasConRelevo;     // without these outputs, to avoid endless recursion
            EnviaMsg(nRelevo ? nRelevo : int(SalidaEstandar), szTexto, szTitulo, eTipo, 0);
        }
    }
}

void VCGestorMensajes::EscribeLinea(QString const &szTexto, QString const &szTitulo, ETipoMensaje eTipo)
{
    // Destruction runs in reverse order: the stream is flushed and the file closed before the
    // mutex is released. The path is worked out for each line, so a daily log moves to the next
    // file when the date changes.
    QMutexLocker cierre(&m_mutex);
    QFile fichero(GetPathFileHoy());
    if (!fichero.open(QIODevice::WriteOnly | QIODevice::Append))
        return;
    QTextStream flujo(&fichero);
    // Four fields separated by tabs: type, time, title and text. Line ends are removed from the
    // text because a line end closes the record.
    flujo << int(eTipo) << '\t' << QDateTime::currentDateTime().toString(Qt::ISODate) << '\t' << szTitulo << '\t'
          << QString(szTexto).remove(QLatin1Char('\n')) << '\n';
}

void VCGestorMensajes::MensajeBox(QString const &szTexto, QString const &szTitulo, ETipoMensaje eTipo, unsigned int nSegundos)
{
    if (!qobject_cast<QApplication *>(qApp)) {                       // a program without windows
        // Standard output writes the text as it is, so the line end is added here.
        EnviaMsg(SalidaEstandar, szTexto + QLatin1Char('\n'), szTitulo, eTipo, 0);
        return;
    }
    if (!isGuiThread()) {
        cajasDeOtrosHilos.Pide({szTexto, szTitulo, eTipo, nSegundos});
        return;
    }
    QWidget *pParent = QApplication::activeWindow();
    // Aviso (1) and Critico (2) lie within the range from Informacion (0) to Informacion6 (6), so
    // they must be tested before it.
    if (eTipo == Aviso)
        VCMessageBox::warning(pParent, szTitulo, szTexto, nSegundos);
    else if (eTipo == Critico)
        VCMessageBox::critical(pParent, szTitulo, szTexto, nSegundos);
    else if (eTipo >= Informacion && eTipo <= Informacion6)
        VCMessageBox::information(pParent, szTitulo, szTexto, nSegundos);
}

void VCGestorMensajes::ConnectOutput(int nSalidas, QWidget *pReceptor, char const *pszSlot, Qt::ConnectionType eConexion)
{
    // Several flags connect the slot to several signals. Flags without a row in the table, such as
    // SalidaFichero, have no effect.
    for (auto const &fila : aSignals)
        if (nSalidas & fila.nSalida)
            connect(this, fila.pszSignal, pReceptor, pszSlot, eConexion);
}

void VCGestorMensajes::DisconnectOutput(int nSalidas, QWidget *pReceptor, char const *pszSlot)
{
    for (auto const &fila : aSignals)
        if (nSalidas & fila.nSalida)
            disconnect(this, fila.pszSignal, pReceptor, pszSlot);
}

// The date goes in as six digits, year first, so that the files of a century sort by date. A path
// without %1 comes back unchanged.
static QString PathDelDia(QString const &szPath, QDate const &fecha)
{
    return QString(szPath).replace(QLatin1String("%1"), fecha.toString(QStringLiteral("yyMMdd")));
}

QString VCGestorMensajes::GetPathFileHoy()
{
    return m_bDiario ? PathDelDia(m_szPath, QDate::currentDate()) : m_szPath;
}

QString VCGestorMensajes::GetPathFileDia(int nDias)
{
    // m_bDiario counts only for today; for other days the date is put in regardless.
    return nDias == 0 ? GetPathFileHoy() : PathDelDia(m_szPath, QDate::currentDate().addDays(nDias));
}

QString VCGestorMensajes::ReadFile()
{
    QMutexLocker cierre(&m_mutex);
    QFile fichero(GetPathFileHoy());
    return fichero.open(QIODevice::ReadOnly) ? QTextStream(&fichero).readAll() : QString();
}

QString VCGestorMensajes::ReadFileDia(int nDias)
{
    constexpr qint64 nMaximo = 5 * 1024 * 1024;
    QMutexLocker cierre(&m_mutex);
    QFile fichero(GetPathFileDia(nDias));
    if (!fichero.open(QIODevice::ReadOnly))
        return QString();
    QTextStream flujo(&fichero);
    if (fichero.size() <= nMaximo)
        return flujo.readAll();
    // A file of 7 MiB is read from offset 2 MiB, which can be in the middle of a line. The text
    // before the first line end is therefore dropped below.
    flujo.seek(fichero.size() - nMaximo);
    const QString szFinal = flujo.read(nMaximo);
    const int nCorte = szFinal.indexOf(QLatin1Char('\n'));           // the first line is incomplete
    if (nCorte < 0)
        return szFinal;
    // A notice in the format of the log takes the place of the incomplete line, with type 0
    // (Informacion). The rest starts with the line end at nCorte, which closes the notice.
    return QStringLiteral("%1\t%2\t%3\t%4").arg(0)
               .arg(QDate::currentDate().addDays(nDias).toString(Qt::ISODate), tr("Error"),
                    tr("Error cargando mensajes del servidor. Tamaño excesivo, no se han descargado todos."))
        + szFinal.mid(nCorte);
}

void VCGestorMensajes::AddToMsgLog(QString &szLinea, QString const &szKey, QString const &szValor) const
{
    // Repeated calls build up one line: "a:\t1" becomes "a:\t1\tb:\t2".
    if (!szLinea.isEmpty())
        szLinea += QLatin1Char('\t');
    szLinea += QObject::tr("%1:\t%2").arg(szKey, szValor);
}

void SendMensajeError(QString const &szTexto, VCGestorMensajes::ETipoMensaje eTipo)
{
    GetGestorMensajes()->Send(VCGestorMensajes::SalidaError, szTexto, QObject::tr("Error"), eTipo, 0);
}

void SendMensajeErrorSocket(QString const &szServidor, QString const &szOperacion)
{
    // The text goes out twice: for the user with the default title, and for the error log with an
    // empty title, so that no title line is put before it.
    const QString szTexto = QObject::tr("Error de comunicación con %1. Operación: %2").arg(szServidor, szOperacion);
    GetGestorMensajes()->Send(VCGestorMensajes::SalidaError, szTexto, VCGestorMensajes::Aviso, 0);
    GetGestorMensajes()->Send(VCGestorMensajes::SalidaErrorLog, szTexto, QString(), VCGestorMensajes::Aviso, 0);
}
