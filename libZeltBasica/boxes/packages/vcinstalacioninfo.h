#pragma once
#include "model/vcobjeto.h"
#include <QStringList>

// Describes what an installation package contains. It is stored in its own file, and each package has a copy.
class VCInstalacionInfo : public VCObjeto
{
    Q_OBJECT
public:
    VCInstalacionInfo() = default;
    // Copies neither the path nor the modified flag.
    VCInstalacionInfo(VCInstalacionInfo const &otra) : VCObjeto(), m_campos(otra.m_campos) {}

    bool LoadBinary(QDataStream &flujo) override;        // true even if data is missing: check the stream's status
    void SaveBinary(QDataStream &flujo) const override;
    bool LoadFile(QString const &szPath);                // false: nothing has changed
    bool SaveFile(QString const &szPath);
    bool SaveFile() { return SaveFile(m_szPath); }
    QString const &GetPath() const { return m_szPath; }

    bool IsModified() const { return m_bModificada; }
    void SetModified(bool bModificada);

    QString const &GetNombre() const { return m_campos.szNombre; }
    void SetNombre(QString const &szNombre) { Cambia(m_campos.szNombre, szNombre); }
    QString const &GetSitio() const { return m_campos.szSitio; }             // the solution's name
    void SetSitio(QString const &szSitio) { Cambia(m_campos.szSitio, szSitio); }
    bool EsCompartida() const { return m_campos.nFlags & 1; }
    void SetCompartida(bool bCompartida) { m_campos.nFlags = (m_campos.nFlags & ~1) | int(bCompartida); }

    // Paths on this computer; in the copy inside a package: paths in the package.
    QString const &GetLogo() const { return m_campos.szLogo; }
    void SetLogo(QString const &szPath) { Cambia(m_campos.szLogo, szPath); }
    QString const &GetBanner() const { return m_campos.szBanner; }
    void SetBanner(QString const &szPath) { Cambia(m_campos.szBanner, szPath); }
    QString const &GetLicencia() const { return m_campos.szLicencia; }
    void SetLicencia(QString const &szPath) { Cambia(m_campos.szLicencia, szPath); }

    // Files on the server's disk. AddDataFile() ignores a path that differs from another one only by case.
    QStringList const &GetDataFiles() const { return m_campos.aszDataFiles; }
    void AddDataFile(QString const &szPath);
    void DeleteDataFile(QString const &szPath);

signals:
    void signalModifiedChanged();

private:
    void Cambia(QString &szCampo, QString const &szValor);

    struct Campos
    {
        QString szNombre;
        QString szLibre1;                                // these two: unused; read and written back unchanged
        QString szLibre2;
        QString szLogo;
        QString szBanner;
        QString szSitio;
        qint32 nFlags = 0;
        QString szLicencia;
        QStringList aszDataFiles;
    } m_campos;
    bool m_bModificada = false;
    QString m_szPath;
};
