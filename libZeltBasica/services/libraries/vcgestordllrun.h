#pragma once
#include <QMap>
#include <QMutex>
#include <QObject>
#include <QString>
#include <memory>

class VCDllRun;
class VCMapObjeto;

// The external libraries of the loaded application boxes. Programs fill the table after loading their boxes.
class VCGestorDllRun
{
public:
    VCGestorDllRun() = default;
    virtual ~VCGestorDllRun();

    void InitFromEstibador(QString const &szServidor);         // server whose boxes brought the files; may be empty
    // Null if there is none. Shared, because the table may be filled again while another thread calls the library.
    std::shared_ptr<VCDllRun> GetDll(QString const &szReferencia) const;

private:
    void OnObjetoDeleted(VCMapObjeto const *pObjeto);

    mutable QMutex m_mutex;                                    // for the table
    QMap<QString, std::shared_ptr<VCDllRun>> m_librerias;      // by full reference
    QMetaObject::Connection m_conexion;                        // with a signal of the registry
};

VCGestorDllRun *GetGestorRunDll();
