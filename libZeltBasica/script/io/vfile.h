#pragma once
#include "vcficheroscript.h"

class VFileInfo;

// The script class VFile: reads and writes bytes, directly or through a buffer that the script can access byte by byte.
class VFile : public VCFicheroScript
{
    Q_OBJECT
public:
    enum OpenModeFlag {
        OpenModeNotOpen, OpenModeReadOnly, OpenModeWriteOnly, OpenModeReadWrite, OpenModeAppend, OpenModeTruncate = 8,
        OpenModeText = 16, OpenModeUnbuffered = 32
    };
    Q_ENUM(OpenModeFlag)
    enum FileError {
        ErrorNone, ErrorRead, ErrorWrite, ErrorFatal, ErrorResource, ErrorOpen, ErrorAbort, ErrorTimeOut, ErrorUnspecified,
        ErrorRemove, ErrorRename, ErrorPosition, ErrorResize, ErrorPermissions, ErrorCopy
    };
    Q_ENUM(FileError)
    enum Permission {
        PermissionReadOwner = 0x4000, PermissionWriteOwner = 0x2000, PermissionExeOwner = 0x1000, PermissionReadUser = 0x0400,
        PermissionWriteUser = 0x0200, PermissionExeUser = 0x0100, PermissionReadGroup = 0x0040, PermissionWriteGroup = 0x0020,
        PermissionExeGroup = 0x0010, PermissionReadOther = 0x0004, PermissionWriteOther = 0x0002, PermissionExeOther = 0x0001
    };
    Q_ENUM(Permission)

    using VCFicheroScript::VCFicheroScript;

public slots:
    void close() { m_fichero.close(); }
    bool atEnd() const { return m_fichero.atEnd(); }
    bool flush() { return m_fichero.flush(); }
    bool isSequential() const { return m_fichero.isSequential(); }
    bool link(QString const &szLinkName) { return m_fichero.link(szLinkName); }
    QString symLinkTarget() const { return m_fichero.symLinkTarget(); }
    qlonglong pos() const { return m_fichero.pos(); }
    bool seek(qlonglong nOffset) { return m_fichero.seek(nOffset); }
    QObject *info();                                      // always the same object

    QByteArray readAll();
    QByteArray read(qlonglong nMaxSize);
    QByteArray readLine(qlonglong nMaxSize = 0);
    qlonglong write(QByteArray const &ba, qlonglong nBytes = -1);            // returns -1 if not all bytes were written

    int bufferSize() const { return m_nTamBuffer; }
    void setBufferSize(int nSize);
    qlonglong readBuffer() { return m_fichero.read(m_buffer.data(), m_nTamBuffer); }
    qlonglong writeBuffer(int nBytes = -1);
    uint bufferAt(int nIndex) const;                      // treats the byte as signed: 255 gives 4294967295
    void setBufferAt(int nIndex, uint nValue);

private:
    VFileInfo *m_pInfo = nullptr;                         // child object
    int m_nTamBuffer = 1024;
    QByteArray m_buffer = QByteArray(m_nTamBuffer, 0);    // may be longer than m_nTamBuffer
};

void registerVFileClass(QScriptEngine *pMotor);
