/*
 * Derives file names, extensions and icons from a file type, and reads and writes the information
 * about a data file.
 */
#include "vcregfileinfo.h"
#include <QDataStream>

// The position of a row is the value in ETipoFichero, so a new type belongs before the last row.
static constexpr struct { char const *szExtension, *szIcono; } aTiposFichero[] = {
    {"dat", "mo_tabla"}, {"idx", "mo_indice"}, {"cnd", "mo_dibujo"}, {"cni", "mo_indice"}, {"idc", "mo_indicecomplejo"},
    {"kzz", "mto_texto"}                                  // all other types
};

static auto const &TipoFichero(unsigned char nTipo)
{
    // Types 0 to 4 take their own row; 5 and above, such as 9, are limited to the last one.
    return aTiposFichero[qMin<size_t>(nTipo, std::size(aTiposFichero) - 1)];
}

void VCRegFileInfo::GetExtension(unsigned char nTipo, QString &szExtension)
{
    szExtension = QLatin1String(TipoFichero(nTipo).szExtension);
}

void VCRegFileInfo::GetMimeSourceIcos(unsigned char nTipo, QString &szIcono)
{
    szIcono = QStringLiteral(":/Resources/%1.png").arg(QLatin1String(TipoFichero(nTipo).szIcono));
}

void VCRegFileInfo::CalculaFilename(unsigned char nTipo, QString const &szNombre, QString &szFichero)
{
    szFichero = szNombre + QLatin1Char('.') + QLatin1String(TipoFichero(nTipo).szExtension);
}

void VCRegFileInfo::CalculaFilenameDatOld(QString const &szFichero, QString &szViejo)
{
    // Replaces the last three characters: "clientes.dat" becomes "clientes.old". A shorter name
    // becomes just "old"; without qMax(), left() would get a negative length and return the whole
    // name.
    szViejo = szFichero.left(qMax(0, szFichero.size() - 3)) + QLatin1String("old");
}

bool VCRegFileInfo::LoadBinary(QDataStream &flujo)
{
    // The order must match SaveBinary(). On failure the fields have already been overwritten.
    flujo >> m_nCampo1 >> m_nCampo2 >> m_nCampo3 >> m_szFichero >> m_nCampo5 >> m_nCampo6 >> m_nSiguiente >> m_nLibre >> m_nFichas
        >> m_nCreacion >> m_nModificacion;
    return flujo.status() == QDataStream::Ok;
}

void VCRegFileInfo::SaveBinary(QDataStream &flujo) const
{
    flujo << m_nCampo1 << m_nCampo2 << m_nCampo3 << m_szFichero << m_nCampo5 << m_nCampo6 << m_nSiguiente << m_nLibre << m_nFichas
          << m_nCreacion << m_nModificacion;
}
