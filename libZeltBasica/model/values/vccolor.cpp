#include "vccolor.h"
#include "boxes/vcmapcaja.h"
#include "flujo.h"
#include "vcgestorpaletas.h"

VCColor::VCColor()
{
    static const QVariant negro(QColor(0, 0, 0));                    // one value shared by all new colours
    m_valor = negro;
}

VCColor &VCColor::operator=(QColor const &color)
{
    m_nTipo = Fijo;
    m_nGrupo = QPalette::Active;
    m_nRol = QPalette::Window;
    m_valor = color;
    return *this;
}

static QColor ColorDePaleta(QPalette const &paleta, int nGrupo, int nRol)
{
    if (nRol >= QPalette::NColorRoles)
        return QColor();
    return paleta.color(nGrupo < QPalette::NColorGroups ? QPalette::ColorGroup(nGrupo) : QPalette::Active,
                        QPalette::ColorRole(nRol));
}

QColor VCColor::getColor(QPalette::ColorGroup eGrupo) const
{
    switch (m_nTipo) {
    case Fijo:
        return m_valor.value<QColor>();
    case RolAplicacion:
        return ColorDePaleta(QPalette(), m_nGrupo, m_nRol);
    case RolPaleta: {
        QString szNombre;
        VCMapCaja const *pCaja = GetCajaDeDefine(m_valor.toString(), szNombre);
        if (!pCaja)
            return Qt::white;
        QPalette const *pPaleta = pCaja->m_gestorPaletas.getPaleta(szNombre);
        return pPaleta ? ColorDePaleta(*pPaleta, eGrupo, m_nRol) : QColor();
    }
    default:
        return Qt::white;
    }
}

QString VCColor::getDefine() const
{
    return m_nTipo == RolPaleta ? m_valor.toString() : QString();
}

QString VCColor::GetDescripcion() const
{
    const QString szRol = VCGestorPaletas::getDescripcionColorRole(QPalette::ColorRole(m_nRol));
    switch (m_nTipo) {
    case Fijo:
        return m_valor.value<QColor>().name();
    case RolAplicacion:
        return szRol;
    case RolPaleta:
        return QStringLiteral("%1: %2").arg(VCGestorPaletas::GetDescripcionPaleta(getDefine()), szRol);
    default:
        return QString();
    }
}

bool VCColor::operator==(VCColor const &otro) const
{
    if (m_nTipo != otro.m_nTipo)
        return false;
    switch (m_nTipo) {
    case Fijo:
        return m_valor == otro.m_valor;
    case RolAplicacion:
        return m_nGrupo == otro.m_nGrupo && m_nRol == otro.m_nRol;
    case RolPaleta:
        return m_valor == otro.m_valor && m_nRol == otro.m_nRol;
    default:
        return false;
    }
}

QDataStream &operator<<(QDataStream &flujo, VCColor const &color)
{
    return flujo << color.m_nTipo << color.m_nGrupo << color.m_nRol << color.m_valor;
}

QDataStream &operator>>(QDataStream &flujo, VCColor &color)
{
    flujo >> color.m_nTipo >> color.m_nGrupo >> color.m_nRol;
    LeeVariante(flujo, color.m_valor, {QMetaType::QColor, QMetaType::QString});
    return flujo;
}
