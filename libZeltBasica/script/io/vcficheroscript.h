#pragma once
#include "processes/huellas.h"
#include <QScriptable>

// Base of VFile and VTextFile. The functions work like those of QFile.
class VCFicheroScript : public QObject, public QScriptable
{
    Q_OBJECT
public:
    explicit VCFicheroScript(QString const &szSenda) : m_fichero(szSenda) {}
    QIODevice *GetDevice() { return &m_fichero; }

public slots:
    virtual bool open(uint nMode) { return m_fichero.open(QIODevice::OpenMode(nMode)); }
    virtual uint error() const { return m_fichero.error(); }
    virtual void unsetError() { m_fichero.unsetError(); }
    bool exists() const { return m_fichero.exists(); }
    QString fileName() const { return m_fichero.fileName(); }
    uint permissions() const { return uint(m_fichero.permissions()); }
    bool setPermissions(uint nPermissions) { return m_fichero.setPermissions(QFile::Permissions(nPermissions)); }
    qlonglong size() const { return m_fichero.size(); }
    bool resize(qlonglong nSize) { return m_fichero.resize(nSize); }
    bool remove() { return EliminaFichero(m_fichero); }
    bool rename(QString const &szNewName) { return MueveFichero(m_fichero, szNewName); }
    bool copy(QString const &szNewName) { return CopiaFichero(m_fichero, szNewName); }

protected:
    // Returns the number of bytes after the current position; 0 if the file is sequential.
    qint64 Restantes() const { return m_fichero.isSequential() ? 0 : m_fichero.size() - m_fichero.pos(); }

    VCFicheroDeRun m_fichero;
};
