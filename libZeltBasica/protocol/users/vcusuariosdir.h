#pragma once
#include "protocol/users/vcusuariosentry.h"
#include <QMap>

// A directory of users, by id and by name.
class VCUsuariosDir : public VCObjeto
{
public:
    VCUsuariosDir() = default;
    ~VCUsuariosDir() override;
    VCUsuariosDir(VCUsuariosDir const &) = delete;
    VCUsuariosDir &operator=(VCUsuariosDir const &) = delete;

    void clear();
    void appendUsuario(VCUsuariosEntry *pEntrada);                // takes ownership
    VCUsuariosEntry *AddUsuario(VCUsuariosEntry const &entrada);  // appends a copy
    bool LoadBinary(QDataStream &flujo) override;                 // appends the users
    void SaveBinary(QDataStream &flujo) const override;

    QList<VCUsuariosEntry *> m_aUsuarios;                         // owned
    QMap<unsigned int, VCUsuariosEntry *> m_aPorID;               // the last user with each id
    QMap<QString, VCUsuariosEntry *> m_aPorNombre;                // the last user with each name
};
