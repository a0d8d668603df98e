/*
 * Supplies the icons, fonts, texts and object lists from which the selector trees build their
 * rows. The functions keep no state except the icon cache in Icono(), which IconoCampo() and
 * IconoCaja() share. Ofrecidos() applies SeOfrece() to a whole list, and the two link functions at
 * the end divide the kinds of link between them.
 */
#include "filasselector.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/dictionary/campo.h"
#include "model/vcmapobjeto.h"
#include <QCoreApplication>

namespace FilasSelector {

QIcon Icono(QString const &szRecurso)
{
    static QHash<QString, QIcon> iconos;
    if (iconos.isEmpty())
        qAddPostRoutine([] { iconos.clear(); });             // icons must be deleted before QApplication
    // A resource that yields no icon is stored as well, so it isn't tried again at the next paint.
    auto it = iconos.constFind(szRecurso);
    if (it == iconos.constEnd())
        it = iconos.insert(szRecurso, QIcon(szRecurso));
    return *it;
}

QIcon IconoCampo(VCMapObjeto const *pCampo)
{
    QString szRecurso;
    GetMimeSourceIcosCampo(pCampo, szRecurso);
    return Icono(szRecurso);
}

QIcon IconoCaja(VCMapCaja const *pCaja)
{
    QString szRecurso;
    pCaja->GetNameMimeSourceCajaTipo(szRecurso, 0);
    return Icono(szRecurso);
}

QString NombreYVersion(VCMapCaja const *pCaja)
{
    QString szTexto;
    pCaja->GetNombreAndVersion(szTexto);
    return szTexto;
}

QFont Fuente(bool bNegrita)
{
    QFont fuente;
    fuente.setWeight(bNegrita ? QFont::Bold : QFont::Normal);
    return fuente;
}

QStringList Cabeceras()
{
    return {VCMapObjeto::GetNombrePropiedadComun(VCMapObjeto::Identificador),
            VCMapObjeto::GetNombrePropiedadComun(VCMapObjeto::Nombre)};
}

// Shows only the first line of a name: a constant's name is its text, which may be long.
QVariant IdentificadorONombre(VCMapObjeto const *pObjeto, int nColumna)
{
    if (nColumna == 0)
        return pObjeto->GetIdentificador().GetTexto();
    const QString szNombre = pObjeto->GetNombre();
    // Without a line break indexOf() returns -1, and left(-1) returns the whole name. With
    // "ab\ncd" it returns 2, which leaves "ab".
    return nColumna == 1 ? szNombre.left(szNombre.indexOf(QLatin1Char('\n'))) : QVariant();
}

bool SeOfrece(VCMapObjeto const *pObjeto)
{
    return GetEstibador()->m_bModoEdicion || !pObjeto->TieneEstilo(VCMapObjeto::Privado);
}

QList<VCMapObjeto const *> Ofrecidos(QList<VCMapObjeto const *> objetos)
{
    // Works on the by-value copy, so the caller's list stays as it is. remove_if() keeps the order
    // of the objects that remain.
    objetos.erase(std::remove_if(objetos.begin(), objetos.end(), std::not_fn(SeOfrece)), objetos.end());
    return objetos;
}

QList<VCMapObjeto const *> Hijos(VCContenedorMapObjetos const *pContenedor, EMITipoMapObjeto eTipo)
{
    QList<VCMapObjeto const *> hijos;
    pContenedor->GetObjetos(eTipo, hijos);
    return hijos;
}

QList<VCMapCaja const *> CajaYHeredadas(VCMapCaja const *pCaja)
{
    QList<VCMapCaja const *> cajas {pCaja};
    pCaja->GetAllCajasHeredadas(cajas);
    return cajas;
}

VCMapObjeto const *TablaTrasEnlace(VCMapObjeto const *pCampo)
{
    switch (GetTipoCampoPuntero(pCampo)) {
    case EMITipoCampoPuntero::Maestro:
    case EMITipoCampoPuntero::IndirectoReal:
    case EMITipoCampoPuntero::IndirectoVirtual:
    case EMITipoCampoPuntero::SingularPorPosicion:
    case EMITipoCampoPuntero::SingularPorIndice:
    case EMITipoCampoPuntero::MaestroExtension:
        return GetMapTablaEnlazada(pCampo);
    // This link leads back to the object that contains the field, so the same fields appear again
    // below it, level after level. Callers must load such nodes on demand.
    case EMITipoCampoPuntero::Hermano:
        return pCampo->GetObjetoPadre();
    default:
        return nullptr;
    }
}

VCMapObjeto const *TablaEstaticaTrasEnlace(VCMapObjeto const *pCampo)
{
    return GetEstibador()->GetObjeto(EMITipoMapObjeto::TablaEstatica, GetIDTablaEstaticaEnlazada(pCampo));
}

}
