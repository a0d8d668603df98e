#pragma once
#include "model/vccontenedormapobjetos.h"
#include <QString>

// A project box: the root of a tree of map objects.
class VCMapCaja : public VCContenedorMapObjetos
{
    Q_OBJECT
public:
    VCMapCaja() : VCContenedorMapObjetos(Caja) {}
    ~VCMapCaja() override;

    bool EsTipoValidoParaContenerlo(EMITipoMapObjeto) override;
    void SetModified() const override;                        // throws "not locked" unless this program holds the box
    void AseguraModificable() const override;
    void SetLastObjetoModificado(VCMapObjeto *);
    VCMapObjeto *GetLastObjetoModificado() const { return m_pLastModificado; }

    QString m_szID;
    QString m_szAlias;
    QString m_szNombre;
    mutable bool m_bBloqueada = false;                        // this program holds it for editing

signals:
    void signalMapHistoricoAfectado();

private:
    VCMapObjeto *m_pLastModificado = nullptr;
};
