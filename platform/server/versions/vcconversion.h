#pragma once
#include "vccatalogo.h"
#include <QHash>
#include <QStringList>

class VCAlmacen;
class VCFichas;
class VCMapObjeto;

// Records in the store, with the table that they were written by.
struct VCTablaContinuada {
    quint32 nNumero = 0;
    qint32 nInstancia = 0;
    QString szNombre;
    std::shared_ptr<VCMapObjeto> pImagen;
};

// By the registry's tables of those instances, which change version together: a table may have come from another box.
using VCContinuadas = QHash<VCMapObjeto const *, VCTablaContinuada>;
VCContinuadas GetContinuadas(VCAlmacen &almacen, QList<VCInstanciaServidor> const &juntas);

// Brings the stored tables of a data instance to what its box in the registry says. Each table comes from the image that
// its records were written by, however many versions ago; those that the box lacks stay as they are.
class VCConversion
{
public:
    VCConversion(VCAlmacen &almacen, VCFichas &fichas, VCInstanciaServidor const &instancia, VCContinuadas const &continuadas);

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
        bool bTomada = false;                            // lies under another name, or …
        qint32 nDesde = 0;                               // … in the instance that it was moved from
        QList<int> campos;                               // for each new field the old one, or -1 …
        QList<bool> enBruto;                             // … and whether its bytes stay as they are
        bool bConvierte = false;
    };
    Tabla Compara(VCMapObjeto const *pNueva, VCTablaContinuada const &guardada) const;
    void Corresponde(Tabla &tabla) const;
    void PasaContenidos(Tabla const &tabla);
    void GuardaImagen(Tabla &tabla);
    void PasaFichas(Tabla const &tabla);
    void PasaIndices(Tabla const &tabla);

    VCAlmacen &m_almacen;
    VCFichas &m_fichas;
    const VCInstanciaServidor m_instancia;
    QList<Tabla> m_tablas;
    QStringList m_fallos;
};
