#pragma once
#include "vccatalogo.h"
#include <QHash>
#include <QStringList>

class VCAlmacen;
class VCFichas;
class VCMapObjeto;

// Brings the stored tables of a data instance to what its box in the registry says. Each table comes from the image that
// its records were written by, however many versions ago; those that the box lacks stay as they are.
class VCConversion
{
public:
    // A table may come from another one of those that change version together.
    VCConversion(VCAlmacen &almacen, VCFichas &fichas, VCInstanciaServidor const &instancia, QList<VCInstanciaServidor> const &juntas);

    bool CambiaFichas() const;               // some will be written anew
    // Inside a VCEscritura, which must be undone when the answer names a value that doesn't fit or a key that repeats. Before
    // any is applied, all take the tables that are theirs now.
    void TomaTablas();
    QStringList Aplica();

private:
    struct Tabla {
        VCMapObjeto const *pNueva = nullptr;             // the registry's
        std::shared_ptr<VCMapObjeto> pVieja;             // null: nothing is stored by another image
        quint32 nNumero = 0;                             // in the store; 0 for a new one
        qint32 nDesde = 0;                               // the instance that it was moved from
        QList<int> campos;                               // for each new field the old one, or -1 …
        QList<bool> enBruto;                             // … and whether its bytes stay as they are
        bool bConvierte = false;
    };
    void LeePasos(qint32 nHistoria);
    QString GetAntes(QString szTabla, QString szCampo = QString()) const;
    bool HayFichas(VCInstanciaServidor const &instancia, QString const &szTabla) const;
    void BuscaRenombradas(QList<VCMapObjeto const *> const &tablas);
    qint32 GetInstanciaAnterior(VCMapObjeto const *pNueva, QList<VCInstanciaServidor> const &juntas) const;
    Tabla Compara(VCMapObjeto const *pNueva, QList<VCInstanciaServidor> const &juntas) const;
    void Corresponde(Tabla &tabla) const;
    void PasaContenidos(Tabla const &tabla);
    void GuardaImagen(Tabla &tabla);
    void PasaFichas(Tabla const &tabla);
    void PasaIndices(Tabla const &tabla);

    VCAlmacen &m_almacen;
    VCFichas &m_fichas;
    const VCInstanciaServidor m_instancia;
    QList<QHash<QString, QString>> m_pasos;  // the saves since the old version, the latest first: what each has renamed
    QHash<QString, QString> m_renombradas;   // tables that take over the records stored under another name
    QList<Tabla> m_tablas;
    QStringList m_fallos;
};
