/*
 * Implements the functions of theApp that need nothing but the machine, mostly as thin calls to Qt
 * or to helpers of the library. Functions that touch cursors, focus or events first check the
 * thread or the kind of application, and do nothing or return null where there are no windows, so
 * the same script can run on a server. Numbers from scripts are checked against the range of the
 * Qt enum before they are cast. The list of drives is the only state that this code changes in the
 * object; languages, printers and cameras are asked for again at each call.
 */
#include "model/values/vcstringsmapidiomas.h"
#include "idioma.h"
#include "processes/huellas.h"
#include "processes/programas.h"
#include "processes/vcintento.h"
#include "processes/vclatido.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include "script/info/infoscript.h"
#include "script/io/vfileinfo.h"
#include "services/memoria.h"
#include "services/striphtml.h"
#include "vckorlanapplicationobjectforscript.h"
#include <QApplication>
#include <QCryptographicHash>
#include <QDir>
#include <QHostInfo>
#include <QProcess>
#include <QStandardPaths>
#include <QUrl>
#include <QWidget>
#include <QtMultimedia/QCameraInfo>
#include <QtPrintSupport/QPrinterInfo>

using AppScript = VCKorlanApplicationObjectForScript;

// --- The program -------------------------------------------------------------------------------------------------------

// False on the server and in background threads.
static bool HayVentanas() { return isGuiThread() && qobject_cast<QApplication *>(QCoreApplication::instance()); }

void AppScript::wait(int nMiliSegs) { VCLatido::Espera(nMiliSegs); }
bool AppScript::startProgramDetached(QString const &szProgram, QStringList const &aszArgs)
{
    // If PuedeIniciarProgramas returns false, && stops there and nothing is started. The lambda
    // captures the parameters by reference, so it must not be kept after this call. True means
    // that the program has started; its exit code is never known here.
    return PuedeIniciarProgramas() && VCIntento::NoSeDeshace(szProgram, [&] { return QProcess::startDetached(szProgram, aszArgs); });
}

// The text must have a scheme. QUrl takes a bare server name for a path and leaves the host empty.
// isSslException converts its argument in the same way, so the same text gives the same URL in
// both.
bool AppScript::addSslException(QString const &szServer) { return VCKrtlBlockingSocket::AddExcepcionSsl(QUrl(szServer)); }
bool AppScript::isSslException(QString const &szServer) const { return VCKrtlBlockingSocket::EsExcepcionSsl(QUrl(szServer)); }

void AppScript::beep()
{
    // Doesn't need HayVentanas: invokeMethod passes the call to the thread of the application
    // object, so a background thread can beep too. A program without a QApplication stays silent.
    if (qobject_cast<QApplication *>(QCoreApplication::instance()))
        QMetaObject::invokeMethod(qApp, QApplication::beep);
}

void AppScript::processEvents()
{
    // In any other thread this does nothing, so a script can call it in its loops wherever it
    // runs.
    if (isGuiThread())
        VCIntento::AtiendeLosDeScript();
}

void AppScript::setOverrideCursor(int nCursor)
{
    // Qt keeps a stack of override cursors, so each call needs its own restoreOverrideCursor. A
    // number out of range still pushes a cursor, the arrow, which keeps the pairs balanced. For
    // example, -1 gives the arrow, and so does Qt::BitmapCursor, which lies above LastCursor and
    // would need an image.
    if (HayVentanas())
        QApplication::setOverrideCursor(nCursor >= 0 && nCursor <= Qt::LastCursor ? Qt::CursorShape(nCursor) : Qt::ArrowCursor);
}

void AppScript::restoreOverrideCursor()
{
    // Uses the same condition as setOverrideCursor, so where nothing was pushed nothing is popped.
    if (HayVentanas())
        QApplication::restoreOverrideCursor();
}

QObject *AppScript::focusDataView() const
{
    QWidget *pWidget = HayVentanas() ? QApplication::focusWidget() : nullptr;
    // Climbs from the focused widget to the nearest ancestor of the class VCPVControl or one
    // derived from it, the widget itself included. The result is null if there is none. The class
    // is looked up by its name at run time, so the compiler won't notice if it is renamed.
    while (pWidget && !pWidget->inherits("VCPVControl"))
        pWidget = pWidget->parentWidget();
    return pWidget;
}

QString AppScript::stripHtml(QString const &szHtml) const
{
    QString szTexto;
    StripHtml(szHtml, szTexto);
    return szTexto;
}

// Passes the algorithm's number on to Qt, where 7 to 10 mean Keccak, not the later standard SHA-3.
// Stored digests were calculated with Keccak.
QString AppScript::calcHash(QString const &szCadena, uint nBits) const
{
    // nBits is unsigned, so a negative number also ends here: -1 arrives as 4294967295, far above
    // 10.
    if (nBits > Sha3_512)
        return QString();
    // The encoding is part of the result: "é" is one byte in Latin-1 and two in UTF-8, so another
    // conversion would no longer match stored digests of accented text. The length depends on the
    // algorithm; Md5 gives 16 bytes and so 32 digits.
    return QString::fromLatin1(QCryptographicHash::hash(szCadena.toLatin1(), QCryptographicHash::Algorithm(nBits)).toHex().toUpper());
}

// --- Paths, drives and files -------------------------------------------------------------------------------------------

QString AppScript::currentPath() const { return QDir::currentPath(); }
bool AppScript::setCurrentPath(QString const &szPath) { return CambiaDirectorio(szPath); }
QString AppScript::homePath() const { return QDir::homePath(); }
QString AppScript::rootPath() const { return QDir::rootPath(); }
QString AppScript::tempPath() const { return QDir::tempPath(); }
QString AppScript::applicationDirPath() const { return QCoreApplication::applicationDirPath(); }
QString AppScript::applicationFilePath() const { return QCoreApplication::applicationFilePath(); }
QString AppScript::cleanPath(QString const &szPath) const { return QDir::cleanPath(szPath); }
// value() returns null for a negative index or one past the end, where at() would fail an
// assertion or read outside the list.
QObject *AppScript::driveAt(int nIndex) const { return m_unidades.value(nIndex); }
bool AppScript::copyFile(QString const &szFileName, QString const &szNewName) { return CopiaFichero(szFileName, szNewName); }
bool AppScript::existsFile(QString const &szFileName) const { return QFile::exists(szFileName); }
// Qt doesn't overwrite an existing szLinkName but returns false. On Windows it creates a shortcut,
// and the name must end in .lnk.
bool AppScript::linkFile(QString const &szFileName, QString const &szLinkName) { return QFile::link(szFileName, szLinkName); }
bool AppScript::removeFile(QString const &szFileName) { return EliminaFichero(szFileName); }
bool AppScript::renameFile(QString const &szFileName, QString const &szNewName) { return MueveFichero(szFileName, szNewName); }

QStringList AppScript::getPaths(int nPath) const
{
    // Can return several folders, because Qt lists every place where such files are looked for, in
    // order of priority. The upper limit is 17, so the cast gets only numbers that the enum Path
    // has.
    return nPath >= 0 && nPath <= AppDataPath ? QStandardPaths::standardLocations(QStandardPaths::StandardLocation(nPath)) : QStringList();
}

bool AppScript::loadDrives()
{
    // The member is already empty when the old objects are deleted, so it never holds dangling
    // pointers. Objects that a script got earlier from driveAt are destroyed here and must be
    // fetched again.
    qDeleteAll(std::exchange(m_unidades, {}));
    for (QFileInfo const &unidad : QDir::drives())
        m_unidades.append(new VFileInfo(unidad, PadreDeInfo(this)));
    return !m_unidades.isEmpty();
}

// --- Language and country ----------------------------------------------------------------------------------------------

static QLocale IdiomaActual() { return IdiomaDelHilo::GetTextos(VCStringsMapIdiomas::m_localeCurrent); }

int AppScript::currentLanguageCode() const { return IdiomaActual().language(); }
QString AppScript::currentLanguageName() const { return QLocale::languageToString(IdiomaActual().language()); }
// QLocale::name() joins language and country with an underscore: from "es_ES" section 0 gives "es"
// and section 1, used for the country, "ES". The C locale is just "C", so its country code is
// empty.
QString AppScript::currentLanguageIsoCode() const { return IdiomaActual().name().section('_', 0, 0); }
int AppScript::currentCountryCode() const { return IdiomaActual().country(); }
QString AppScript::currentCountryName() const { return QLocale::countryToString(IdiomaActual().country()); }
QString AppScript::currentCountryIsoCode() const { return IdiomaActual().name().section('_', 1, 1); }
QString AppScript::currentDecimalPoint() const { return IdiomaActual().decimalPoint(); }

// A QLocale without arguments is the one set with QLocale::setDefault or, if the program has set
// none, that of the system.
int AppScript::sysLanguageCode() const { return QLocale().language(); }
QString AppScript::sysLanguageName() const { return QLocale::languageToString(QLocale().language()); }
QString AppScript::sysLanguageIsoCode() const { return QLocale().name().section('_', 0, 0); }
int AppScript::sysCountryCode() const { return QLocale().country(); }
QString AppScript::sysCountryName() const { return QLocale::countryToString(QLocale().country()); }
QString AppScript::sysCountryIsoCode() const { return QLocale().name().section('_', 1, 1); }
QString AppScript::sysDecimalPoint() const { return QLocale().decimalPoint(); }
QString AppScript::sysMachineName() const { return QHostInfo::localHostName(); }

// --- Printers and cameras ----------------------------------------------------------------------------------------------

QStringList AppScript::availablePrinters() const { return QPrinterInfo::availablePrinterNames(); }
QString AppScript::defaultPrinter() const { return QPrinterInfo::defaultPrinterName(); }
// Without a camera Qt returns a null QCameraInfo, whose name and description are empty strings.
QString AppScript::defaultCamera() const { return QCameraInfo::defaultCamera().deviceName(); }
QString AppScript::defaultCameraDescription() const { return QCameraInfo::defaultCamera().description(); }

QList<int> AppScript::supportedPaperSizes(QString const &szPrinterName) const
{
    QList<int> papeles;
    // An unknown printer gives an empty list, the same result as a printer that reports no sizes.
    if (!availablePrinters().contains(szPrinterName))
        return papeles;
    for (QPageSize const &papel : QPrinterInfo::printerInfo(szPrinterName).supportedPageSizes()) {
        // Different papers of a driver can have the same id, above all Custom. A printer with A4
        // and two custom sizes gives 0 and 30, not 0, 30 and 30. The printer's order is kept.
        if (!papeles.contains(papel.id()))
            papeles.append(papel.id());
    }
    return papeles;
}

// Takes the function to read as a pointer to member, so names and descriptions come from the same
// loop. Their positions match as long as no camera is connected or removed between the two calls,
// since each call lists the cameras anew.
static QStringList DeCadaCamara(QString (QCameraInfo::*pLee)() const)
{
    QStringList textos;
    for (QCameraInfo const &camara : QCameraInfo::availableCameras())
        textos.append((camara.*pLee)());
    return textos;
}

QStringList AppScript::availableCameras() const { return DeCadaCamara(&QCameraInfo::deviceName); }
QStringList AppScript::availableCameraDescriptions() const { return DeCadaCamara(&QCameraInfo::description); }
