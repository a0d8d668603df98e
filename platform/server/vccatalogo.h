#pragma once
#include "protocol/users/vcusuariosentry.h"
#include "services/sessions/vcsitio.h"
#include <QHash>
#include <QMap>
#include <memory>

class VCAlmacen;
class VUserGroup;

struct VCCarpetaServidor {
    QString szSenda;                         // on this disk; never sent to clients
    quint32 nAtributos = 0;                  // VCCarpetaCompartida::EAtributo
};

struct VCSolucionServidor {
    VCSitio sitio;
    quint32 nCreador = 0;                    // this user has every permission on the solution
};

struct VCInstanciaServidor {
    qint32 nCodigo = 0;
    QString szIdentificador;
    QString szNombre;
    bool bAplicacion = false;
    QString szSolucion;
    QString szCaja;
    QMap<QString, quint32> herencias;        // inherited box and its instance
};

// The users with their groups and rights, the shared folders, solutions and instances, as they were at one time. Never
// changes: after a change in the database a new catalogue replaces it.
class VCCatalogo
{
public:
    explicit VCCatalogo(VCAlmacen &almacen);

    VCUsuariosEntry const *GetUsuario(quint32 nID) const { return m_usuarios.value(nID).get(); }
    VCUsuariosEntry const *GetUsuario(QString const &szNombre) const;
    QList<VUserGroup const *> GetGrupos(quint32 nUsuario) const;

    bool EsAdministrador(quint32 nUsuario) const;
    bool EsUltimoAdministrador(quint32 nUsuario) const;                                   // must not be deleted or disabled
    bool PuedeDerecho(quint32 nUsuario, quint32 nDerecho) const;                          // VUserGroup::EDerecho
    bool PuedeSolucion(quint32 nUsuario, QString const &szSolucion, quint32 nFlags) const; // VUserGroup::SolutionFlag
    bool PuedeCarpeta(quint32 nUsuario, QString const &szCarpeta) const;
    bool PuedeInstancia(quint32 nUsuario, VCInstanciaServidor const &instancia) const;

    // Finds an application by its identifier, otherwise by its name.
    VCInstanciaServidor const *GetInstancia(QString const &szPath) const;
    VCInstanciaServidor const *GetInstanciaDeCaja(QString const &szCaja) const;

    QMap<quint32, std::shared_ptr<VCUsuariosEntry>> m_usuarios;
    QMap<quint32, std::shared_ptr<VUserGroup>> m_grupos;
    QMap<QString, VCCarpetaServidor> m_carpetas;
    QMap<QString, std::shared_ptr<VCSolucionServidor>> m_soluciones;
    QMap<qint32, VCInstanciaServidor> m_instancias;

private:
    QHash<QString, quint32> m_porNombre;
};
