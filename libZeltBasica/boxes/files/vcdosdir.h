#pragma once
#include "model/vcobjeto.h"
#include <QList>
#include <QString>

class QDir;
class VCDosFileInfo;

// The listing of one directory of the server's disk, or of a local one.
class VCDosDir : public VCObjeto
{
public:
    VCDosDir() = default;
    explicit VCDosDir(QDir const &dir) { SetDir(dir); }
    VCDosDir(VCDosDir const &) = delete;
    VCDosDir &operator=(VCDosDir const &) = delete;
    ~VCDosDir() override;

    void SetDir(QDir const &dir);            // uses the filter and the sort order of dir
    void clear();
    VCDosFileInfo *NewFileInfo();
    void QuitarSinBorrarFileInfo(VCDosFileInfo *pInfo);
    bool LoadBinary(QDataStream &flujo) override;
    void SaveBinary(QDataStream &flujo) const override;

    QString m_szPath;
    QList<VCDosFileInfo *> m_aFicheros;      // owned

private:
    bool m_bLimpiando = false;               // true: deleted entries don't remove themselves
};
