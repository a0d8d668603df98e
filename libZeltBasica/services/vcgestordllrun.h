#pragma once
#include <QMap>
#include <QObject>
#include <QString>

class VCDllRun;
class VCMapObjeto;

// The external libraries of the loaded application boxes. Programs fill it once their boxes are there.
class VCGestorDllRun
{
public:
    VCGestorDllRun() = default;
    virtual ~VCGestorDllRun();

    void InitFromEstibador(QString const &szServidor);         // whose cache of boxes holds the files; may be empty
    VCDllRun *GetDll(QString const &szReferencia) const { return m_librerias.value(szReferencia); }

private:
    void OnObjetoDeleted(VCMapObjeto const *pObjeto);

    QMap<QString, VCDllRun *> m_librerias;                     // owned, by full reference
    QMetaObject::Connection m_conexion;                        // to the registry's notice
};

VCGestorDllRun *GetGestorRunDll();
