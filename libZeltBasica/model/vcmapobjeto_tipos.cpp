// Queries about the kind of a map object, answered from its descriptor.
#include "vcmapobjeto.h"
#include "catalogue/frames/insertaren.h"
#include "catalogue/genericos.h"
#include "model/values/vcidentificadortotal.h"
#include <QCoreApplication>

// Finds the descriptor in an array indexed by the number of the kind, and reads one field of it
// per query. Info() is the gate: a value that isn't a valid kind gives null, and the static
// queries then fall back to a neutral answer such as 0, an empty string, 0xFFFF or Ninguno. The
// const members start from the object's own descriptor, whose function pointers may be null.
static VCMapinfo const *Info(EMITipoMapObjeto eTipo)
{
    return EsTipoMapObjeto(eTipo) ? _apMapinfoObjetos[int(eTipo)] : nullptr;
}

// The context must match the one under which the descriptor texts were extracted; otherwise Qt
// returns them untranslated.
static QString Traduce(char const *sz)
{
    return QCoreApplication::translate("VCMapObjeto", sz);
}

int VCMapObjeto::GetNumeroTiposSubObjetos(EMITipoMapObjeto eTipo)
{
    return Info(eTipo) ? Info(eTipo)->nHijos : 0;
}

EMITipoMapObjeto VCMapObjeto::GetTipoSubObjeto(EMITipoMapObjeto eTipo, int n)
{
    // The range test also covers an invalid kind: its count is 0, so no n passes and the null
    // descriptor isn't read.
    return n >= 0 && n < GetNumeroTiposSubObjetos(eTipo) ? Info(eTipo)->aeHijos[n] : EMITipoMapObjeto::Ninguno;
}

int VCMapObjeto::GetIndexTipoSubObjeto(EMITipoMapObjeto eTipo, EMITipoMapObjeto eHijo)
{
    for (int i = 0; i < GetNumeroTiposSubObjetos(eTipo); i++) {
        if (Info(eTipo)->aeHijos[i] == eHijo)
            return i;
    }
    return -1;
}

bool VCMapObjeto::EsSubObjetoDelObjeto(EMITipoMapObjeto eTipo, EMITipoMapObjeto eHijo)
{
    return GetIndexTipoSubObjeto(eTipo, eHijo) >= 0;
}

bool VCMapObjeto::IsEnableAltaTipoSubObjeto(EMITipoMapObjeto eHijo) const
{
    if (!EsSubObjetoDelObjeto(m_eTipo, eHijo) || ImpedirAltaManual(eHijo) || EsObjetoAuto(eHijo) || !Caben(eHijo, 1))
        return false;
    // The kind's own callback can only refuse more; it can't allow what the general conditions
    // above rejected. No callback means no objection.
    return !Mapinfo().IsEnableAltaTipoSubObjeto || Mapinfo().IsEnableAltaTipoSubObjeto(this, eHijo);
}

VCMapObjeto *VCMapObjeto::GetSubObjetoInsertarEn(VCIdentificadorRef const &id) const
{
    if (Subcaja const *pInserciones = GetSubcaja(EMITipoMapObjeto::InsertarEn)) {
        for (VCMapObjeto *pInsercion : *pInserciones) {
            VCIdentificadorRef const &punto = ValorFila<VCIdentificadorTotal>(pInsercion, FilaInsertarEn::PuntoDeInsercion);
            if (punto == id)
                return pInsercion;
        }
    }
    return nullptr;
}

void VCMapObjeto::GetMapInfoNombreSingular(EMITipoMapObjeto eTipo, QString &sz)
{
    sz = Info(eTipo) ? Traduce(Info(eTipo)->szSingular) : QString();
}

void VCMapObjeto::GetMapInfoNombrePlural(EMITipoMapObjeto eTipo, QString &sz)
{
    sz = Info(eTipo) ? Traduce(Info(eTipo)->szPlural) : QString();
}

void VCMapObjeto::GetMapInfoDefaultID(EMITipoMapObjeto eTipo, QString &sz)
{
    sz = Info(eTipo) ? Traduce(Info(eTipo)->szDefaultID) : QString();
}

void VCMapObjeto::GetMapInfoMimeSourceIcos(EMITipoMapObjeto eTipo, QString &sz, int nSize)
{
    // Sizes other than 1 and 2 get no suffix. With key "abc", size 2 gives ":/Resources/abc_g.png"
    // and size 0 gives ":/Resources/abc.png".
    char const *szSize = nSize == 1 ? "_m" : nSize == 2 ? "_g" : "";
    sz = Info(eTipo) ? QStringLiteral(":/Resources/%1%2.png").arg(QLatin1String(Info(eTipo)->szClave), QLatin1String(szSize))
                     : QString();
}

void VCMapObjeto::GetMapInfoHtml(EMITipoMapObjeto eTipo, QString &sz)
{
    sz = QStringLiteral(":/Resources/%1.html").arg(QLatin1String(Info(eTipo) ? Info(eTipo)->szClave : "maptipos"));
}

quint16 VCMapObjeto::GetMapInfoMagicNumber(EMITipoMapObjeto eTipo)
{
    return Info(eTipo) ? Info(eTipo)->nMagic : 0xFFFF;
}

quint16 VCMapObjeto::GetMapInfoMagicVer(EMITipoMapObjeto eTipo)
{
    return Info(eTipo) ? Info(eTipo)->nVersion : 0xFFFF;
}

quint16 VCMapObjeto::GetMapInfoEstilo(EMITipoMapObjeto eTipo)
{
    return Info(eTipo) ? Info(eTipo)->nEstilo : 0;
}

EMIOrigenDeDatos VCMapObjeto::GetOrigen(VCIdentificadorRef &tabla) const
{
    // The callback takes a non-const object, hence the cast. Without a callback, tabla keeps
    // whatever the caller had in it.
    return Mapinfo().GetOrigen ? Mapinfo().GetOrigen(const_cast<VCMapObjeto *>(this), tabla) : EMIOrigenDeDatos::Ninguno;
}

EMIOrigenDeDatos VCMapObjeto::GetDestino(VCIdentificadorRef &tabla) const
{
    return Mapinfo().GetDestino ? Mapinfo().GetDestino(const_cast<VCMapObjeto *>(this), tabla) : EMIOrigenDeDatos::Ninguno;
}
