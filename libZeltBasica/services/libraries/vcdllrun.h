#pragma once
#include "model/values/vcidentificadorprimario.h"
#include <QLibrary>
#include <QList>
#include <QMap>
#include <QMutex>

class VCDato;
class VCMapObjeto;

// One external library that formulas call, on any thread. It is loaded at the first call and stays for the life of the process.
class VCDllRun
{
public:
    VCDllRun(VCMapObjeto const *pLibreria, QString const &szServidor);
    virtual ~VCDllRun() = default;

    void AseguraLib();
    QFunctionPointer GetFuncion(VCIdentificadorPrimario const &id);          // null when it can't be found
    void ResolverAllFunciones();
    // The empty value when no call was made: unknown function, or another number of arguments than it declares.
    VCDato RunFuncion(VCIdentificadorPrimario const &id, QList<VCDato> const &argumentos);

    VCMapObjeto const *GetMapObjeto() const { return m_pLibreria; }

private:
    VCMapObjeto const *m_pLibreria;                      // not owned
    QString m_szServidor;                                // whose cache holds the library; may be empty
    QMutex m_mutex;                                      // guards what follows, not the calls
    QScopedPointer<QLibrary> m_pLib;                     // null until the first call; loading is tried once
    QMap<VCIdentificadorPrimario, QFunctionPointer> m_funciones;
};
