/*
 * Declares the object whose slots give scripts project data, global variables, baskets, messages
 * and the functions of the machine. The pure virtual slots leave their work to a derived class, so
 * this class can't be instantiated by itself. Global variables come in through GetGlobal, which a
 * derived class supplies and which takes an optional element number for arrays. Drives need an
 * order of calls: loadDrives fills m_unidades, and drivesCount and driveAt only read what it has
 * left there. The enums give names to the plain numbers that some of the slots take or return.
 */
#pragma once
#include "model/values/vcdato.h"
#include "script/admin/vsysinfo.h"
#include <QStringList>
#include <QVariant>
#include <optional>

class VCKorlanRegisterListObjectForScript;
class VCMapObjeto;
class VCProcesador;
class VFileInfo;
class VRegister;

// The object theApp of scripts; several threads may use it. Functions that need only the machine and the loaded boxes are
// implemented here, those that need a server in the programs' derived classes. Map objects are named "box/identifier". If
// one doesn't exist, the functions return an empty value.
class VCKorlanApplicationObjectForScript : public QObject
{
    Q_OBJECT
public:
    // The order is that of Qt's QPageSize::PageSizeId, because supportedPaperSizes returns Qt's
    // numbers unchanged: A4 is 0, A5 is 9 and Custom is 30. Inserting or sorting entries would
    // make scripts read the wrong paper. Qt has further sizes after Custom, so a printer can also
    // report numbers above 30 that have no name here.
    enum PaperSize {
        A4, B5, Letter, Legal, Executive, A0, A1, A2, A3, A5, A6, A7, A8, A9, B0, B1, B10, B2, B3, B4, B6, B7, B8, B9, C5E,
        Comm10E, DLE, Folio, Ledger, Tabloid, Custom
    };
    Q_ENUM(PaperSize)
    enum Algorithm { Md4, Md5, Sha1, Sha2_224, Sha2_256, Sha2_384, Sha2_512, Sha3_224, Sha3_256, Sha3_384, Sha3_512 };
    // The numbers run from 0 for Md4 to 10 for Sha3_512. calcHash casts them to Qt's enum and
    // takes Sha3_512 as its upper limit, so a new entry can't simply be put in the middle or at
    // the end.
    Q_ENUM(Algorithm)
    enum Path {
        // These are the numbers of QStandardPaths::StandardLocation, which getPaths casts without
        // a table. Counting restarts after each explicit value: GenericDataPath is 11, so
        // RuntimePath is 12, ConfigPath 13 and DownloadPath 14, and AppDataPath follows 16 as 17.
        // AppLocalDataPath is a second name for 9, the value of DataPath.
        DesktopPath, DocumentsPath, FontsPath, ApplicationsPath, MusicPath, MoviesPath, PicturesPath, TempPath, HomePath,
        DataPath, CachePath, GenericCachePath = 15, GenericDataPath = 11, RuntimePath, ConfigPath, DownloadPath,
        GenericConfigPath = 16, AppDataPath, AppLocalDataPath = DataPath
    };
    Q_ENUM(Path)

    explicit VCKorlanApplicationObjectForScript(QObject *pParent);
    // Defined outside the header because VFileInfo is only forward-declared here, and deleting the
    // entries of m_unidades needs the complete type.
    ~VCKorlanApplicationObjectForScript() override;

    virtual VCProcesador *CrearProcesadorSinOrigen() = 0;                    // the caller owns the results of both functions
    virtual VCProcesador *EjecutarObjeto(VCMapObjeto const *pObjeto, VCProcesador *pEntrada, bool &bOk) = 0;

    QString m_szExeName;                                  // set by the program

public slots:
    // --- The application (vckorlanapplicationobjectforscript.cpp) ---
    virtual QObject *mainProjectInfo() = 0;
    QObject *projectInfo(QString const &szAlias);
    QString constant(QString const &szIdRef);
    // The default argument makes moc register a second, shorter form of the slot, so a script can
    // leave out nPais.
    QString constant(QString const &szIdRef, int nLenguaje, int nPais = 0);
    int staticTableItemCount(QString const &szIdRefTable);
    QString staticTableItemId(QString const &szIdRefTable, int nItemIndex);
    QString staticTableItemName(QString const &szIdRefTable, int nItemIndex);
    QString staticTableItemName(QString const &szIdRefTable, int nItemIndex, int nLenguaje, int nPais = 0);
    QObject *staticTableItemImage(QString const &szIdRefTable, int nItemIndex);

    QString globalVarToString(QString const &szIdRefVar);
    double globalVarToDouble(QString const &szIdRefVar);
    qint64 globalVarToInt(QString const &szIdRefVar);
    // Of the typed readers of global variables, only this one and globalVarArrayToBool are
    // virtual, so a derived class can decide for itself what counts as true. A change to one of
    // the two usually has to be made in the other as well.
    virtual bool globalVarToBool(QString const &szIdRefVar);
    QDateTime globalVarToDateTime(QString const &szIdRefVar);
    QDate globalVarToDate(QString const &szIdRefVar);
    QTime globalVarToTime(QString const &szIdRefVar);
    bool isGlobalVarEmpty(QString const &szIdRefVar);
    virtual void setGlobalVar(QString const &szIdRefVar, QVariant const &var) = 0;
    virtual int globalVarArraySize(QString const &szIdRefVar) = 0;
    // The array readers mirror the plain ones and add the number of the element. A new type
    // therefore needs a function in both groups.
    QString globalVarArrayToString(QString const &szIdRefVar, int nSubindex);
    double globalVarArrayToDouble(QString const &szIdRefVar, int nSubindex);
    qint64 globalVarArrayToInt(QString const &szIdRefVar, int nSubindex);
    virtual bool globalVarArrayToBool(QString const &szIdRefVar, int nSubindex);
    QDateTime globalVarArrayToDateTime(QString const &szIdRefVar, int nSubindex);
    QDate globalVarArrayToDate(QString const &szIdRefVar, int nSubindex);
    QTime globalVarArrayToTime(QString const &szIdRefVar, int nSubindex);
    bool isGlobalVarArrayEmpty(QString const &szIdRefVar, int nSubindex);
    virtual void setGlobalVarArray(QString const &szIdRefVar, int nSubindex, QVariant const &var) = 0;

    virtual QString userName() const = 0;
    virtual bool isAdministrator() const = 0;
    virtual QString clientCachePath() const = 0;
    virtual bool regenIndexes(QString const &szIdRefTabla, bool bProgressDialog) = 0;
    virtual bool regenDataArea(QString const &szIdRefTabla, bool bProgressDialog) = 0;
    virtual bool regenComplexIndex(QString const &szIdRefIdxComplejo, bool bProgressDialog) = 0;

    // Baskets. The records must be of the basket's table.
    virtual bool getBasket(QString const &szIdRefCesta, VCKorlanRegisterListObjectForScript *pVRL) = 0;
    virtual bool setBasket(QString const &szIdRefCesta, VCKorlanRegisterListObjectForScript *pVRL) = 0;
    virtual void appendToBasket(QString const &szIdRefCesta, VRegister *pVR) = 0;
    // Shares its name with the form for a single record; the type of the second argument decides
    // which of the two a call reaches.
    virtual void appendToBasket(QString const &szIdRefCesta, VCKorlanRegisterListObjectForScript *pVRL) = 0;
    virtual void removeFromBasket(QString const &szIdRefCesta, VRegister *pVR) = 0;
    virtual void removeFromBasket(QString const &szIdRefCesta, VCKorlanRegisterListObjectForScript *pVRL) = 0;

    virtual void sendUserMessage(QString const &szUser, QString const &szAsunto, QString const &szMsg) = 0;
    virtual void sendUserWarning(QString const &szUser, QString const &szAsunto, QString const &szMsg) = 0;
    virtual void sendUserAlert(QString const &szUser, QString const &szAsunto, QString const &szMsg) = 0;
    virtual QString getUserMessages() = 0;

    // Functions that not every program implements.
    virtual void printReport(VCKorlanRegisterListObjectForScript *, QString const &, QString const & = QString()) {}
    virtual void printReportToPrinter(VCKorlanRegisterListObjectForScript *, QString const &, QString const &, bool = false) {}
    virtual void printReportToFile(VCKorlanRegisterListObjectForScript *, QString const &, QString const &) {}
    virtual void setCurrentLocale(QString const &) {}
    // In a program that doesn't override them, this function and the ones below return null, false
    // or an empty value instead of raising an error. A script has to test the result before it
    // uses it.
    virtual QObject *screen() { return nullptr; }
    virtual bool setStyle(QString const &) { return false; }
    virtual QString style() const { return QString(); }
    virtual QStringList styles() const { return QStringList(); }
    virtual QObject *sslInfo() const { return nullptr; }

    // --- The machine (vckorlanapplicationobjectforscript_sistema.cpp) ---
    QString exeName() const { return m_szExeName; }
    void beep();
    void wait(int nMiliSegs);
    void processEvents();
    bool startProgramDetached(QString const &szProgram, QStringList const &aszArgs = QStringList());
    void setOverrideCursor(int nCursor);
    void restoreOverrideCursor();
    QObject *focusDataView() const;
    QString stripHtml(QString const &szHtml) const;
    // The result is in uppercase hexadecimal, so a script that compares it with a lowercase digest
    // must convert one of the two.
    QString calcHash(QString const &szCadena, uint nBits) const;             // nBits: an Algorithm; otherwise empty
    bool addSslException(QString const &szServer);
    bool isSslException(QString const &szServer) const;

    QString currentPath() const;
    bool setCurrentPath(QString const &szPath);
    QString homePath() const;
    QString rootPath() const;
    QString tempPath() const;
    // Takes an int, not a Path, so numbers outside the enum can arrive; they give an empty list.
    QStringList getPaths(int nPath) const;
    QString applicationDirPath() const;
    QString applicationFilePath() const;
    QString cleanPath(QString const &szPath) const;
    // Reads the drives again at each call and returns false if there are none. Before the first
    // call drivesCount is 0 and driveAt returns null.
    bool loadDrives();
    uint drivesCount() const { return uint(m_unidades.size()); }
    QObject *driveAt(int nIndex) const;
    bool copyFile(QString const &szFileName, QString const &szNewName);
    bool existsFile(QString const &szFileName) const;
    bool linkFile(QString const &szFileName, QString const &szLinkName);
    bool removeFile(QString const &szFileName);
    bool renameFile(QString const &szFileName, QString const &szNewName);

    // The functions that start with "current" describe the language of the texts in the calling
    // thread, so two threads can get different answers. Those that start with "sys" use Qt's
    // default locale, which is the same for the whole process.
    int currentLanguageCode() const;
    QString currentLanguageName() const;
    QString currentLanguageIsoCode() const;
    int currentCountryCode() const;
    QString currentCountryName() const;
    QString currentCountryIsoCode() const;
    QString currentDecimalPoint() const;
    int sysLanguageCode() const;
    QString sysLanguageName() const;
    QString sysLanguageIsoCode() const;
    int sysCountryCode() const;
    QString sysCountryName() const;
    QString sysCountryIsoCode() const;
    QString sysDecimalPoint() const;
    QString sysMachineName() const;
    // Points to a member, so the result lives exactly as long as this object and nobody may delete
    // it.
    QObject *sysInfo() { return &m_sysInfo; }

    QStringList availablePrinters() const;
    QString defaultPrinter() const;
    QList<int> supportedPaperSizes(QString const &szPrinterName) const;
    QStringList availableCameras() const;
    QStringList availableCameraDescriptions() const;
    QString defaultCamera() const;
    QString defaultCameraDescription() const;

protected:
    // Returns a global variable or one of its elements; no value if it doesn't exist.
    virtual std::optional<VCDato> GetGlobal(QString const &szIdRefVar, std::optional<int> nElemento) = 0;

private:
    // Takes the same arguments as GetGlobal but returns a plain VCDato, so its callers have no
    // optional to unpack. Leaving out nElemento means the variable itself, not element 0.
    VCDato Global(QString const &szIdRefVar, std::optional<int> nElemento = {});

    // Holds plain pointers, so whoever empties the list must also delete the objects. The position
    // in the list is the index that scripts pass to driveAt.
    QList<VFileInfo *> m_unidades;                        // owned
    VSysInfo m_sysInfo;
};
