#pragma once
#include "vccatalogo.h"
#include <QStringList>

class VCAlmacen;
class VCFichas;
class VCMapObjeto;

// Brings the stored tables of a data instance to what its box in the registry says. Each table comes from the image that
// its records were written by, however many versions ago; those that the box lacks stay as they are.
class VCConversion
{
public:
    VCConversion(VCAlmacen &almacen, VCFichas &fichas, VCInstanciaServidor const &instancia);

    bool CambiaFichas() const;               // some will be written anew
    // Inside a VCEscritura, which must be undone when the answer names a value that doesn't fit or a key that repeats.
    QStringList Aplica();

private:
    struct Tabla {
        VCMapObjeto const *pNueva = nullptr;             // the registry's
        std::shared_ptr<VCMapObjeto> pVieja;             // null: nothing is stored by another image
        quint32 nNumero = 0;                             // in the store; 0 for a new one
        QList<int> campos;                               // for each new field the old one, or -1 …
        QList<bool> enBruto;                             // … and whether its bytes stay as they are
        bool bConvierte = false;
    };
    Tabla Compara(VCMapObjeto const *pNueva) const;
    void GuardaImagen(Tabla &tabla);
    void PasaFichas(Tabla const &tabla);
    void PasaIndices(Tabla const &tabla);

    VCAlmacen &m_almacen;
    VCFichas &m_fichas;
    const VCInstanciaServidor m_instancia;
    QList<Tabla> m_tablas;
    QStringList m_fallos;
};
