// Adapts the names of pasted objects if the user has replaced a table that they use: they
// may contain the name of that table.
#include "vcmimedatamap.h"
#include "boxes/vcproyectocarpeta.h"

// Replaces szViejo only at the end of the identifier and before a "_".
bool VCMimeDataMap::CambiaId(QString &szID, QString const &szViejo, QString const &szNuevo)
{
    bool bCambiado = false;
    // An empty search text would match at each position, so it ends the loop before it starts.
    for (int n = szViejo.isEmpty() ? -1 : szID.indexOf(szViejo); n >= 0; n = szID.indexOf(szViejo, n)) {
        const int nFin = n + szViejo.size();
        // Only what follows the match counts, not what precedes it. With CLI replaced by PRO,
        // CLI_CLIENTE_CLI becomes PRO_CLIENTE_PRO, and SUBCLI becomes SUBPRO.
        if (nFin < szID.size() && szID.at(nFin) != QLatin1Char('_')) {
            n++;
            continue;
        }
        szID.replace(n, szViejo.size(), szNuevo);
        // Goes on behind the new text. If CLI becomes CLI_2, the same place would otherwise match
        // again without end.
        n += szNuevo.size();
        bCambiado = true;
    }
    return bCambiado;
}

bool VCMimeDataMap::CambiaId(VCIdentificadorPrimario &id, VCIdentificadorRef const &vieja, VCIdentificadorRef const &nueva)
{
    QString szCaja, szID = id.GetTexto();
    VCIdentificadorPrimario viejo, nuevo;
    vieja.Partir(szCaja, viejo);
    nueva.Partir(szCaja, nuevo);
    if (!CambiaId(szID, viejo.GetTexto(), nuevo.GetTexto()))
        return false;
    id.SetID(szID);
    return true;
}

static bool PartePalabra(QString const &szTexto, int nCorte)
{
    const auto esDePalabra = [](QChar c) { return c.isLetterOrNumber() || c.isMark() || c == QLatin1Char('_'); };
    // A cut at the beginning or end of the text splits no word. For "Cliente" in "Clientes" the
    // second cut falls between "e" and "s", so the singular doesn't change the plural.
    return nCorte > 0 && nCorte < szTexto.size() && esDePalabra(szTexto.at(nCorte - 1)) && esDePalabra(szTexto.at(nCorte));
}

static QString ConMayusculasDe(QString const &szModelo, QString szTexto)
{
    // A place without capitals gets the new name in small letters: "Proveedor" put in for
    // "cliente" becomes "proveedor".
    if (std::none_of(szModelo.begin(), szModelo.end(), [](QChar c) { return c.isUpper(); }))
        return szTexto.toLower();
    if (std::none_of(szModelo.begin(), szModelo.end(), [](QChar c) { return c.isLower(); }))
        return szTexto.toUpper();
    // With mixed case, the letters follow the model by position; those beyond its length keep
    // their case. With "Cliente" as the model, the last two letters of "Proveedor" stay as they
    // are.
    for (int i = 0; i < qMin(szModelo.size(), szTexto.size()); i++) {
        if (szModelo.at(i).isUpper())
            szTexto[i] = szTexto.at(i).toUpper();
        else if (szModelo.at(i).isLower())
            szTexto[i] = szTexto.at(i).toLower();
    }
    return szTexto;
}

bool VCMimeDataMap::CambiaNombre(QString &szTexto, QString const &szViejo, QString const &szNuevo)
{
    if (szViejo.isEmpty() || szViejo == szNuevo)
        return false;
    for (int n = 0; (n = szTexto.indexOf(szViejo, n, Qt::CaseInsensitive)) >= 0;) {
        if (PartePalabra(szTexto, n) || PartePalabra(szTexto, n + szViejo.size())) {
            n++;
            continue;
        }
        const QString szPuesto = ConMayusculasDe(szTexto.mid(n, szViejo.size()), szNuevo);
        szTexto.replace(n, szViejo.size(), szPuesto);
        n += szPuesto.size();
    }
    return true;
}

void VCMimeDataMap::CambiaNombres(VCStringsMapIdiomas &textos, VCStringsMapIdiomas const &viejos, VCStringsMapIdiomas const &nuevos)
{
    // A language without an old name stays as it is, because value() gives an empty text for it.
    for (auto it = textos.m_aszTextos.begin(); it != textos.m_aszTextos.end(); ++it)
        CambiaNombre(*it, viejos.m_aszTextos.value(it.key()), nuevos.m_aszTextos.value(it.key()));
}

static void CambiaNombreCarpeta(VCProyectoCarpeta *pCarpeta, QStringList const &aszViejos, QStringList const &aszNuevos)
{
    // The lists are read in pairs, and each pair works on the result of the pair before.
    for (int i = 0; i < qMin(aszViejos.size(), aszNuevos.size()); i++)
        VCMimeDataMap::CambiaNombre(pCarpeta->m_szTitulo, aszViejos.at(i), aszNuevos.at(i));
    for (VCProyectoItem *pItem : pCarpeta->GetItems()) {
        if (pItem->EsCarpeta())
            CambiaNombreCarpeta(static_cast<VCProyectoCarpeta *>(pItem), aszViejos, aszNuevos);
    }
}

void VCMimeDataMap::CambiaNombresCarpetas(QList<VCProyectoCarpeta *> const &carpetas, QStringList const &aszViejos,
                                          QStringList const &aszNuevos)
{
    for (VCProyectoCarpeta *pCarpeta : carpetas)
        CambiaNombreCarpeta(pCarpeta, aszViejos, aszNuevos);
}
