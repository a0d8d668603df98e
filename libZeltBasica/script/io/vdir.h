#pragma once
#include "processes/huellas.h"
#include <QDir>
#include <QObject>

class QScriptEngine;
class VFileInfo;

// The script class VDir: a folder and the entries of its last listing. The functions work like those of QDir.
class VDir : public QObject
{
    Q_OBJECT
public:
    enum Filter {
        FilterDirs = 1, FilterFiles = 2, FilterDrives = 4, FilterNoSymLinks = 8, FilterAllEntries = 7, FilterTypeMask = 15,
        FilterReadable = 16, FilterWritable = 32, FilterExecutable = 64, FilterPermissionMask = 112, FilterModified = 128,
        FilterHidden = 256, FilterSystem = 512, FilterAccessMask = 1008, FilterAllDirs = 1024, FilterCaseSensitive = 2048,
        FilterNoDotAndDotDot = 4096, FilterNoDot = 8192, FilterNoDotDot = 16384, FilterNone = -1
    };
    Q_ENUM(Filter)
    enum SortFlag {
        SortName = 0, SortTime = 1, SortSize = 2, SortUnsorted = 3, SortSortByMask = 3, SortDirsFirst = 4, SortReversed = 8,
        SortIgnoreCase = 16, SortDirsLast = 32, SortLocaleAware = 64, SortType = 128, SortNone = -1
    };
    Q_ENUM(SortFlag)

    explicit VDir(QString const &szSenda) : m_carpeta(szSenda) {}

public slots:
    bool exists() const { return m_carpeta.exists(); }
    bool isAbsolute() const { return m_carpeta.isAbsolute(); }
    bool isRelative() const { return m_carpeta.isRelative(); }
    bool isReadable() const { return m_carpeta.isReadable(); }
    bool isRoot() const { return m_carpeta.isRoot(); }
    bool exists(QString const &szFileName) const { return m_carpeta.exists(szFileName); }
    bool cd(QString const &szDirName) { return m_carpeta.cd(szDirName); }
    bool cdUp() { return m_carpeta.cdUp(); }
    bool makeAbsolute() { return m_carpeta.makeAbsolute(); }
    bool mkdir(QString const &szDirName) { return CreaCarpeta(Dentro(szDirName), false); }
    bool mkpath(QString const &szDirPath) { return QFileInfo(Dentro(szDirPath)).isDir() || CreaCarpeta(Dentro(szDirPath), true); }
    bool remove(QString const &szFileName) { return EliminaFichero(Dentro(szFileName)); }
    bool rmdir(QString const &szDirName) { return EliminaCarpeta(Dentro(szDirName), false); }
    bool rmpath(QString const &szDirPath) { return EliminaCarpeta(Dentro(szDirPath), true); }
    bool rename(QString const &szOldName, QString const &szNewName) { return MueveFichero(Dentro(szOldName), Dentro(szNewName)); }
    QString absolutePath() const { return m_carpeta.absolutePath(); }
    QString canonicalPath() const { return m_carpeta.canonicalPath(); }
    QString dirName() const { return m_carpeta.dirName(); }
    QString path() const { return m_carpeta.path(); }
    QString absoluteFilePath(QString const &szFileName) const { return m_carpeta.absoluteFilePath(szFileName); }
    QString filePath(QString const &szFileName) const { return m_carpeta.filePath(szFileName); }
    QString relativeFilePath(QString const &szFileName) const { return m_carpeta.relativeFilePath(szFileName); }

    // Lists the folder, and deletes the entries of the previous listing. False: there are no entries.
    bool load(QStringList const &aszNameFilters, int nFilters = -1, int nSortFlags = -1);
    bool load(int nFilters = -1, int nSortFlags = -1) { return load(QStringList(), nFilters, nSortFlags); }
    void refresh();
    uint count() const { return uint(m_entradas.size()); }
    QObject *entryAt(int nIndex) const;

private:
    QString Dentro(QString const &szNombre) const { return szNombre.isEmpty() ? QString() : m_carpeta.filePath(szNombre); }

    QDir m_carpeta;
    QList<VFileInfo *> m_entradas;                        // child objects
    QStringList m_aszNombres;                             // these three: parameters of the last listing
    int m_nFiltros = FilterNone;
    int m_nOrden = SortNone;
};

void registerVDirClass(QScriptEngine *pMotor);
