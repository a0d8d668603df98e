#pragma once
#include <QDateTime>
#include <QFileInfo>
#include <QObject>

// Information about a file or folder for scripts, which can't create such objects. The
// functions work like those of QFileInfo.
class VFileInfo : public QObject
{
    Q_OBJECT
public:
    explicit VFileInfo(QFileInfo const &info, QObject *pParent = nullptr) : QObject(pParent), m_info(info) {}

public slots:
    QString absoluteFilePath() const { return m_info.absoluteFilePath(); }
    QString absolutePath() const { return m_info.absolutePath(); }
    QString baseName() const { return m_info.baseName(); }
    QString bundleName() const { return m_info.bundleName(); }
    QString canonicalFilePath() const { return m_info.canonicalFilePath(); }
    QString canonicalPath() const { return m_info.canonicalPath(); }
    QString completeBaseName() const { return m_info.completeBaseName(); }
    QString completeSuffix() const { return m_info.completeSuffix(); }
    QString fileName() const { return m_info.fileName(); }
    QString filePath() const { return m_info.filePath(); }
    QString group() const { return m_info.group(); }
    QString owner() const { return m_info.owner(); }
    QString path() const { return m_info.path(); }
    QString suffix() const { return m_info.suffix(); }
    QString symLinkTarget() const { return m_info.symLinkTarget(); }

    bool caching() const { return m_info.caching(); }
    bool exists() const { return m_info.exists(); }
    bool isAbsolute() const { return m_info.isAbsolute(); }
    bool isBundle() const { return m_info.isBundle(); }
    bool isDir() const { return m_info.isDir(); }
    bool isExecutable() const { return m_info.isExecutable(); }
    bool isFile() const { return m_info.isFile(); }
    bool isHidden() const { return m_info.isHidden(); }
    bool isReadable() const { return m_info.isReadable(); }
    bool isRelative() const { return m_info.isRelative(); }
    bool isRoot() const { return m_info.isRoot(); }
    bool isSymLink() const { return m_info.isSymLink(); }
    bool isWritable() const { return m_info.isWritable(); }

    QDateTime created() const { return m_info.birthTime().isValid() ? m_info.birthTime() : m_info.metadataChangeTime(); }
    QDateTime lastModified() const { return m_info.lastModified(); }
    QDateTime lastRead() const { return m_info.lastRead(); }
    uint groupId() const { return m_info.groupId(); }
    uint ownerId() const { return m_info.ownerId(); }
    uint permissions() const { return uint(m_info.permissions()); }
    bool permission(uint permissions) const { return m_info.permission(QFile::Permissions(permissions)); }
    qlonglong size() const { return m_info.size(); }

    bool makeAbsolute() { return m_info.makeAbsolute(); }
    void refresh() { m_info.refresh(); }
    void setCaching(bool bEnable) { m_info.setCaching(bEnable); }
    void setFile(QString const &szFilePath) { m_info.setFile(szFilePath); }

private:
    QFileInfo m_info;
};
