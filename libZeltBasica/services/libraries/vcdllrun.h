#pragma once
#include "model/values/vcidentificadorprimario.h"
#include <QLibrary>
#include <QList>
#include <QMap>
#include <QMutex>

class VCDato;
class VCMapObjeto;

// An external library whose functions are called by formulas, on any thread. It is loaded
// at the first call and never unloaded.
class VCDllRun
{
public:
    VCDllRun(VCMapObjeto const *pLibreria, QString const &szServidor);
    virtual ~VCDllRun() = default;

    void AseguraLib();
    QFunctionPointer GetFuncion(VCIdentificadorPrimario const &id);          // null if not found
    void ResolverAllFunciones();
    // Returns an empty value if the function wasn't called, because it is unknown or is
    // declared with another number of arguments.
    VCDato RunFuncion(VCIdentificadorPrimario const &id, QList<VCDato> const &argumentos);

    VCMapObjeto const *GetMapObjeto() const { return m_pLibreria; }

private:
    VCMapObjeto const *m_pLibreria;                      // not owned
    QString m_szServidor;                                // server whose boxes brought the library; may be empty
    QMutex m_mutex;                                      // for the members below; not locked during calls
    QScopedPointer<QLibrary> m_pLib;                     // null until the first call; loading is tried once
    QMap<VCIdentificadorPrimario, QFunctionPointer> m_funciones;
};
