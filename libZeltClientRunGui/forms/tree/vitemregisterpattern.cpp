/*
 * Resolves the table and forms of a pattern through GetEstibador() and manages its columns and
 * their icons. Setters reach a column through asegura(), which creates it if needed; getters read
 * a copy and add nothing.
 */
#include "vitemregisterpattern.h"
#include "boxes/registry/vcmapestibador.h"
#include "model/values/vcimagen.h"
#include "model/vcmapobjeto.h"

bool VItemRegisterPattern::setTable(VCIdentificadorRef const &tabla)
{
    m_pTabla = GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, tabla);
    return m_pTabla;
}

bool VItemRegisterPattern::setTable(QString szIdRefTable)
{
    VCIdentificadorRef tabla;
    return GetEstibador()->ConvertStringToIdRef(szIdRefTable, tabla) && setTable(tabla);
}

bool VItemRegisterPattern::PonFormulario(EFormulario eFormulario, VCIdentificadorRef const &formulario)
{
    // An unknown form replaces the former one with null. A text that can't be converted never gets
    // here and leaves it in place.
    m_apFormularios[eFormulario] = GetEstibador()->GetObjeto(EMITipoMapObjeto::Formulario, formulario);
    return m_apFormularios[eFormulario];
}

bool VItemRegisterPattern::PonFormulario(EFormulario eFormulario, QString const &szIdRef)
{
    VCIdentificadorRef formulario;
    return GetEstibador()->ConvertStringToIdRef(szIdRef, formulario) && PonFormulario(eFormulario, formulario);
}

void VItemRegisterPattern::addChildPattern(VItemRegisterPattern *pChildPattern)
{
    if (pChildPattern)
        m_hijos.append(pChildPattern);
}

// With two columns, asegura(4) adds three. The reference is valid only until more columns are
// added, as the vector may move.
VItemRegisterPattern::VCColumna &VItemRegisterPattern::asegura(int nCol)
{
    constexpr int MaximoColumnas = 0x10000;
    if (nCol < 0 || nCol >= MaximoColumnas)
        return m_ninguna;
    while (m_columnas.size() <= nCol)
        addCol();
    return m_columnas[nCol];
}

QObject *VItemRegisterPattern::icon(int nCol) const { return Columna(nCol).pIcono; }

void VItemRegisterPattern::setIcon(int nCol, VCImagen *pImage)
{
    VCImagen *pCopia = pImage ? new VCImagen(*pImage) : nullptr;
    if (pCopia)
        pCopia->setParent(this);
    // Frees the former copy now, not with the pattern.
    delete std::exchange(asegura(nCol).pIcono, pCopia);
}
