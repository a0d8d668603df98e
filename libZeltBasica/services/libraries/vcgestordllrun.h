#pragma once
#include <QMap>
#include <QMutex>
#include <QObject>
#include <QString>
#include <memory>

class VCDllRun;
class VCMapObjeto;

// The external libraries of the loaded application boxes. Programs fill it once their boxes are there.
class VCGestorDllRun
{
public:
    VCGestorDllRun() = default;
    virtual ~VCGestorDllRun();

    void InitFromEstibador(QString const &szServidor);         // whose cache of boxes holds the files; may be empty
    // Null when there is none. Shared: the table may be filled anew while another thread calls it.
    std::shared_ptr<VCDllRun> GetDll(QString const &szReferencia) const;

private:
    void OnObjetoDeleted(VCMapObjeto const *pObjeto);

    mutable QMutex m_mutex;                                    // the table
    QMap<QString, std::shared_ptr<VCDllRun>> m_librerias;      // by full reference
    QMetaObject::Connection m_conexion;                        // to the registry's notice
};

VCGestorDllRun *GetGestorRunDll();
