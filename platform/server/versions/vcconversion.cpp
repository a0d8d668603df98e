/*
 * Moves stored records to a new version of their box. GetContinuadas() pairs registry tables with
 * the stored tables whose records they take over, and the VCConversion constructor compares the
 * two layouts without writing. TomaTablas() then gives stored tables their new names, and Aplica()
 * stores the new images, rewrites records whose bytes differ and updates the indexes. A table's
 * number in the database links these steps, and failures gather in m_fallos for the caller, who
 * must then roll back.
 */
#include "vcconversion.h"
#include "boxes/historiatablas.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/dictionary/correspondencia.h"
#include "catalogue/dictionary/tabla.h"
#include "model/values/vcdato.h"
#include "protocol/cargaskrtl.h"
#include "protocol/mail/avisosservidor.h"
#include "records/vcfichas.h"
#include "records/vcorigenclaves.h"
#include "records/vcregistro.h"
#include "vcalmacen.h"
#include <QJsonDocument>

static QString IdDe(VCMapObjeto const *pObjeto)
{
    return pObjeto->GetIdentificador().GetTexto();
}

// --- comparing

// True: all stored fields have the same bytes as before. Computed fields, which aren't stored, may differ.
static bool MismosBytes(VCFormatoTabla const &vieja, VCFormatoTabla const &nueva, QList<int> const &campos, QList<bool> const &enBruto)
{
    for (int i = 0; i < nueva.m_campos.size(); i++) {
        VCFormatoCampo const &campo = nueva.GetCampo(i);
        // enBruto is tested first because it is false for a field without origin, whose place of
        // -1 GetCampo() must not get.
        if (campo.nLongitud > 0 && (!enBruto.at(i) || vieja.GetCampo(campos.at(i)).nPosicion != campo.nPosicion))
            return false;
    }
    // Dropping the last field moves no other one, so only the record length shows it.
    return vieja.m_nLongitud == nueva.m_nLongitud;
}

// Reads the stored tables of an instance: those with records, or (bConFichas false) those without. A table that is no
// longer in the box can have a star and a number after its name.
static VCTablasDeCajas LeeGuardadas(VCAlmacen &almacen, VCInstanciaServidor const &instancia, bool bConFichas, QList<VCTablaContinuada> &guardadas)
{
    // Each table goes into guardadas and into the result in the same order, because
    // GetContinuadas() uses one index for both.
    VCTablasDeCajas tablas;
    VCConsulta fila(almacen, QStringLiteral("SELECT numero, nombre, imagen, origenes FROM tablas WHERE instancia = ? AND (cuenta > 0) = ?"
                                            " AND imagen IS NOT NULL ORDER BY instr(nombre, '*') > 0, nombre"),
                    {instancia.nCodigo, bConFichas});
    while (fila.next()) {
        const auto pImagen = std::make_shared<VCMapObjeto>(nullptr, EMITipoMapObjeto::Tabla);
        const QString szNombre = fila.value(1).toString();
        const QString szID = szNombre.section(QLatin1Char('*'), 0, 0);
        // Without records a bad image costs nothing, and the table is skipped. With records it
        // must stop everything, because their layout is known only from it.
        if (!LeeImagenKrtl(fila.value(2).toByteArray(), *pImagen)) {
            if (!bConFichas)
                continue;
            throw VCErrorAlmacen(QStringLiteral("%1: the image that its records were written by doesn't load").arg(szNombre));
        }
        // Without stored origins the table's place serves as one: box A.kcd and table CLI give
        // A.kcd/CLI.
        if (fila.value(3).isNull())
            pImagen->SetOrigen(instancia.szCaja + QLatin1Char('/') + szID);
        else
            PonOrigenes(pImagen.get(), QJsonDocument::fromJson(fila.value(3).toByteArray()).object());
        guardadas.append({fila.value(0).toUInt(), instancia.nCodigo, szNombre, pImagen});
        tablas.append({instancia.szCaja, VCIdentificadorPrimario(szID),
                       QExplicitlySharedDataPointer<VCFormatoTabla const>(&VCFormatoTabla::De(pImagen.get()))});
    }
    return tablas;
}

// Collects the old and new tables of all instances before it matches them. Compara() treats a
// registry table that is missing from the result as new.
VCContinuadas GetContinuadas(VCAlmacen &almacen, QList<VCInstanciaServidor> const &juntas)
{
    QList<VCTablaContinuada> guardadas;
    VCTablasDeCajas viejas, nuevas;
    for (VCInstanciaServidor const &instancia : juntas) {
        viejas += LeeGuardadas(almacen, instancia, true, guardadas);
        if (VCMapCaja const *pCaja = GetEstibador()->GetCaja(instancia.szCaja))
            nuevas += GetTablasGuardables(*pCaja);
    }
    // One entry for each new table: its place in viejas and guardadas, or a negative number if it
    // continues none.
    const QVector<int> origenes = GetTablasDeOrigen(viejas, nuevas);
    QList<VCTablaContinuada> vacias;
    VCTablasDeCajas sinFichas;
    for (VCInstanciaServidor const &instancia : juntas)
        sinFichas += LeeGuardadas(almacen, instancia, false, vacias);
    // True: nueva doesn't continue vieja. It has another origin, and was already stored itself, without records.
    const auto esOtra = [&sinFichas](VCTablaDeCaja const &vieja, VCTablaDeCaja const &nueva) {
        // An unknown origin proves nothing, so the match then stands. Example: the old table has
        // origin P, the new one Q. If Q is also stored without records in the same box, both
        // tables existed side by side, and the new one mustn't take the records.
        return EsOrigenConocido(vieja.pFormato->m_szOrigen) && vieja.pFormato->m_szOrigen != nueva.pFormato->m_szOrigen
            && std::any_of(sinFichas.begin(), sinFichas.end(), [&nueva](VCTablaDeCaja const &vacia) {
                   return vacia.szCaja == nueva.szCaja && vacia.pFormato->m_szOrigen == nueva.pFormato->m_szOrigen;
               });
    };
    VCContinuadas continuadas;
    for (int i = 0; i < nuevas.size(); i++) {
        if (origenes.at(i) >= 0 && !esOtra(viejas.at(origenes.at(i)), nuevas.at(i)))
            continuadas.insert(GetEstibador()->GetCaja(nuevas.at(i).szCaja)->GetObjeto(EMITipoMapObjeto::Tabla, nuevas.at(i).id),
                               guardadas.at(origenes.at(i)));
    }
    return continuadas;
}

// Only compares, so CambiaFichas() can be asked before anything is written. m_tablas keeps
// pointers into the registry's box, which mustn't be reloaded before Aplica() has ended.
VCConversion::VCConversion(VCAlmacen &almacen, VCFichas &fichas, VCInstanciaServidor const &instancia, VCContinuadas const &continuadas)
    : m_almacen(almacen), m_fichas(fichas), m_instancia(instancia)
{
    VCMapCaja const *pCaja = GetEstibador()->GetCaja(instancia.szCaja);
    if (!pCaja)
        return;
    QList<VCMapObjeto const *> tablas;
    pCaja->GetObjetos(EMITipoMapObjeto::Tabla, tablas);
    for (VCMapObjeto const *pTabla : qAsConst(tablas)) {
        if (GetResidenciaTabla(pTabla) != EMIResidenciaTabla::Memoria)
            m_tablas.append(Compara(pTabla, continuadas.value(pTabla)));
    }
}

VCConversion::Tabla VCConversion::Compara(VCMapObjeto const *pNueva, VCTablaContinuada const &guardada) const
{
    Tabla tabla;
    tabla.pNueva = pNueva;
    tabla.nNumero = guardada.nNumero;
    tabla.pVieja = guardada.pImagen;
    // Nothing to compare: campos stays empty and bConvierte false, so Aplica() rewrites no records
    // for this table.
    if (!tabla.pVieja)
        return tabla;
    tabla.nDesde = guardada.nInstancia != m_instancia.nCodigo ? guardada.nInstancia : 0;
    // A table stored in instance 3 and compared for instance 5 gets nDesde 3. A stored name such
    // as CLI*12 differs from CLI too, so a returning table gets its name back.
    tabla.bTomada = tabla.nDesde != 0 || guardada.szNombre != IdDe(pNueva);
    Corresponde(tabla);
    tabla.bConvierte = !MismosBytes(VCFormatoTabla::De(tabla.pVieja.get()), VCFormatoTabla::De(pNueva), tabla.campos, tabla.enBruto);
    return tabla;
}

void VCConversion::Corresponde(Tabla &tabla) const
{
    VCFormatoTabla const &vieja = VCFormatoTabla::De(tabla.pVieja.get());
    VCFormatoTabla const &nueva = VCFormatoTabla::De(tabla.pNueva);
    // Example: with old fields A, B and new fields B, A, C, campos becomes 1, 0, -1. If the
    // formats of A and B are unchanged, enBruto becomes true, true, false.
    const QVector<int> origenes = GetCamposDeOrigen(vieja, nueva);
    tabla.campos = origenes.toList();
    for (int i = 0; i < origenes.size(); i++)
        tabla.enBruto.append(origenes.at(i) >= 0 && MismoFormato(vieja.GetCampo(origenes.at(i)), nueva.GetCampo(i)));
}

bool VCConversion::CambiaFichas() const
{
    return std::any_of(m_tablas.begin(), m_tablas.end(), [](Tabla const &tabla) { return tabla.bConvierte; });
}

// --- converting

QStringList VCConversion::Aplica()
{
    for (Tabla &tabla : m_tablas) {
        // Must come first, because it gives a new table the number that the later steps use.
        GuardaImagen(tabla);
        // Must come before PasaFichas(), because it finds references by the old layout, which the
        // records lose there.
        if (tabla.nDesde != 0)
            PasaContenidos(tabla);
        if (tabla.bConvierte)
            PasaFichas(tabla);
    }
    // After lost values the caller rolls back, so rebuilding keys would be wasted work.
    if (!m_fallos.isEmpty())
        return m_fallos;
    for (Tabla const &tabla : qAsConst(m_tablas))
        PasaIndices(tabla);
    return m_fallos;
}

// Renames in two steps, because a table can get the name that another one had. If records are stored under the name of a
// table that doesn't continue them, they are kept under another name until their own table returns.
void VCConversion::TomaTablas()
{
    // Table 12 named CLI becomes CLI*12; the number keeps such names distinct. If bTomada is true,
    // the name must become free even if its holder has no records. Otherwise only a holder with
    // records and an image gives way, and GuardaImagen() reuses the row of an empty one.
    for (Tabla const &tabla : qAsConst(m_tablas))
        m_almacen.Haz(QStringLiteral("UPDATE tablas SET nombre = nombre || '*' || numero WHERE instancia = ? AND nombre = ? AND numero <> ?"
                                     " AND (? OR (cuenta > 0 AND imagen IS NOT NULL))"),
                      {m_instancia.nCodigo, IdDe(tabla.pNueva), tabla.nNumero, tabla.bTomada});
    // Example of a swap: table 1 is A and table 2 is B. The first loop makes them A*1 and B*2. Now
    // 2 can become A and 1 can become B without meeting a name in use.
    for (Tabla const &tabla : qAsConst(m_tablas)) {
        if (tabla.bTomada)
            m_almacen.Haz(QStringLiteral("UPDATE tablas SET instancia = ?, nombre = ? WHERE numero = ?"),
                          {m_instancia.nCodigo, IdDe(tabla.pNueva), tabla.nNumero});
    }
}

// Contents are stored per instance, so records that move must take along those that they refer to.
void VCConversion::PasaContenidos(Tabla const &tabla)
{
    m_fichas.RecorrePorVeces(tabla.nNumero, [&](quint32, QByteArray const &buffer) {
        const QSet<QString> referencias = VCFichas::GetReferencias(tabla.pVieja.get(), buffer);
        for (QString const &szReferencia : referencias)
            m_almacen.Haz(QStringLiteral("INSERT OR IGNORE INTO contenidos SELECT ?, referencia, contenido FROM contenidos"
                                         " WHERE instancia = ? AND referencia = ?"), {m_instancia.nCodigo, tabla.nDesde, szReferencia});
        m_fichas.AnotaSueltos(tabla.nDesde, referencias, {});
    });
}

void VCConversion::GuardaImagen(Tabla &tabla)
{
    // TomaTablas() has already put a continued table under this instance and name, so the insert
    // meets its row and updates it. RETURNING gives the number in both cases. The stored old image
    // is lost here, but pVieja still has it for reading the records.
    tabla.nNumero = m_almacen.Valor(QStringLiteral("INSERT INTO tablas (instancia, nombre, imagen, origenes) VALUES (?, ?, ?, ?) ON CONFLICT"
                                                   " DO UPDATE SET imagen = excluded.imagen, origenes = excluded.origenes RETURNING numero"),
                                    {m_instancia.nCodigo, IdDe(tabla.pNueva), ImagenKrtl(*tabla.pNueva),
                                     QJsonDocument(GetOrigenes(tabla.pNueva)).toJson(QJsonDocument::Compact)}).toUInt();
}

// Writes ISO format, which is the same on every server and has all digits of the year.
static void PasaFechaATexto(VCRegistro const &antes, int nViejo, VCRegistro &despues, int nNuevo)
{
    VCDato dato;
    antes.GetCampo(nViejo, dato);
    const EMITipoCampo eTipo = GetTipoCampo(antes.GetMapTabla(), nViejo);
    if (!antes.IsEmpty(nViejo))
        despues.SetCampo(nNuevo, eTipo == EMITipoCampo::Fecha ? dato.GetFecha().toString(Qt::ISODate)
                                 : eTipo == EMITipoCampo::Hora ? dato.GetHora().toString(Qt::ISODate) : dato.GetTiempo().toString(Qt::ISODate));
}

// True: the field has kept its value. If its type has changed, converting the value back must give the old bytes.
static bool SeConserva(VCRegistro const &antes, int nViejo, VCRegistro const &despues, int nNuevo)
{
    const EMITipoCampo eViejo = GetTipoCampo(antes.GetMapTabla(), nViejo);
    const EMITipoCampo eNuevo = GetTipoCampo(despues.GetMapTabla(), nNuevo);
    if (antes.IsEmpty(nViejo))
        return true;
    if (VCFormatoTabla::De(despues.GetMapTabla()).GetCampo(nNuevo).nLongitud == 0)
        return false;
    if ((eViejo == EMITipoCampo::Objeto) != (eNuevo == EMITipoCampo::Objeto))    // an object field only stores a reference
        return false;
    VCDato viejo, nuevo;
    antes.GetCampo(nViejo, viejo);
    despues.GetCampo(nNuevo, nuevo);
    // Values of one type are compared directly: Martinez cut to Marti by a shorter field is a
    // loss.
    if (viejo.GetTipo() == nuevo.GetTipo())
        return viejo == nuevo;
    // Values of different types can't be compared, so the new one is put back into a record of the
    // old layout. If 2.5 had become 2, the bytes would differ.
    VCRegistro vuelta(antes.GetMapTabla());
    QByteArray bytes;
    antes.GetCampoBuffer(nViejo, bytes);
    const auto haVuelto = [&] {
        QByteArray devueltos;
        vuelta.GetCampoBuffer(nViejo, devueltos);
        return devueltos == bytes;
    };
    vuelta.SetCampo(nViejo, nuevo);
    // A date can come back in another notation than the old text had. ISO is tried as well, so
    // that a text like 2024-03-05 doesn't count as lost merely for its notation.
    if (!haVuelto() && EsCampoDeTiempo(eNuevo) && EsCampoAlfabetico(eViejo))
        PasaFechaATexto(despues, nNuevo, vuelta, nViejo);
    return haVuelto();
}

void VCConversion::PasaFichas(Tabla const &tabla)
{
    VCFormatoTabla const &vieja = VCFormatoTabla::De(tabla.pVieja.get());
    VCFormatoTabla const &nueva = VCFormatoTabla::De(tabla.pNueva);
    QMap<int, quint32> perdidos;             // number of lost values, by new field
    QList<int> fechasATexto;
    for (int i = 0; i < tabla.campos.size(); i++) {
        // Leaves out fields that can't lose a value: those without origin, those copied as bytes,
        // and those whose old field stored nothing.
        if (tabla.campos.at(i) < 0 || tabla.enBruto.at(i) || vieja.GetCampo(tabla.campos.at(i)).nLongitud == 0)
            continue;
        perdidos.insert(i, 0);
        if (EsCampoDeTiempo(vieja.GetCampo(tabla.campos.at(i)).eTipo) && EsCampoAlfabetico(nueva.GetCampo(i).eTipo))
            fechasATexto.append(i);
    }
    VCRegistro antes(tabla.pVieja.get());
    VCRegistro despues(tabla.pNueva);
    m_fichas.RecorrePorVeces(tabla.nNumero, [&](quint32 nFicha, QByteArray const &buffer) {
        antes.SetBuffer(buffer);
        despues.AtrapaDeOtroRegistro(&antes, tabla.campos, tabla.enBruto, {});
        // Comes after the general copy, to replace its text by the ISO form, and before the check,
        // which must see the final value.
        for (int i : qAsConst(fechasATexto))
            PasaFechaATexto(antes, tabla.campos.at(i), despues, i);
        for (auto it = perdidos.begin(); it != perdidos.end(); ++it)
            it.value() += SeConserva(antes, tabla.campos.at(it.key()), despues, it.key()) ? 0 : 1;
        m_almacen.Haz(QStringLiteral("UPDATE fichas SET buffer = ? WHERE tabla = ? AND numero = ?"),
                      {despues.GetBuffer(), tabla.nNumero, nFicha});
        m_fichas.AnotaSueltos(m_instancia.nCodigo, VCFichas::GetReferencias(tabla.pVieja.get(), buffer),
                              VCFichas::GetReferencias(tabla.pNueva, despues.GetBuffer()));
    });
    // One message for each field, not for each record: three values that don't fit give one
    // message with the number 3.
    for (auto it = perdidos.cbegin(); it != perdidos.cend(); ++it) {
        if (it.value() > 0)
            m_fallos.append(GetAvisoServidor(EAvisoServidor::CampoEstrecho)
                                .arg(IdDe(tabla.pNueva), IdDe(GetCampo(tabla.pNueva, it.key()))).arg(it.value()));
    }
}

void VCConversion::PasaIndices(Tabla const &tabla)
{
    QMap<QString, QByteArray> guardados;     // signatures of the stored indexes; empty if an old server stored them
    {
        VCConsulta fila(m_almacen, QStringLiteral("SELECT nombre, firma FROM indices WHERE tabla = ?"), {tabla.nNumero});
        while (fila.next())
            guardados.insert(fila.value(0).toString(), fila.value(1).toByteArray());
    }
    const auto nombreNuevo = [&tabla](int nCampo) { return GetCampo(tabla.pNueva, nCampo)->GetIdentificador(); };
    // Names a field as the previous version did, so that renaming alone rebuilds nothing: if CLI
    // is now COD, the stored signature still matches. A field without origin gets its new name,
    // which also avoids using pVieja when it is null.
    const auto nombreViejo = [&](int nCampo) {
        const int nViejo = tabla.campos.value(nCampo, -1);
        return nViejo >= 0 ? GetCampo(tabla.pVieja.get(), nViejo)->GetIdentificador() : nombreNuevo(nCampo);
    };
    QList<int> cambiados;
    for (int i = 0; i < NumeroIndices(tabla.pNueva); i++) {
        VCMapObjeto const *pIndice = GetIndice(tabla.pNueva, i);
        const VCOrigenClaves origen(pIndice);
        // Must be asked before take(), which returns empty bytes for a missing name as well as for
        // an empty signature, and removes the name, so that only vanished indexes remain.
        const bool bNuevo = !guardados.contains(IdDe(pIndice));
        const QByteArray firma = guardados.take(IdDe(pIndice));
        if (bNuevo || (!firma.isEmpty() && firma != origen.GetFirma(nombreViejo)))
            cambiados.append(i);
        // Stored with the new names, because these will be the old ones when the next version is
        // compared.
        m_almacen.Haz(QStringLiteral("INSERT INTO indices (tabla, nombre, firma) VALUES (?, ?, ?)"
                                     " ON CONFLICT DO UPDATE SET firma = excluded.firma"),
                      {tabla.nNumero, IdDe(pIndice), origen.GetFirma(nombreNuevo)});
    }
    for (auto it = guardados.keyBegin(); it != guardados.keyEnd(); ++it) {       // indexes that no longer exist
        const QVariant numero = m_almacen.Valor(QStringLiteral("DELETE FROM indices WHERE tabla = ? AND nombre = ? RETURNING numero"),
                                                {tabla.nNumero, *it});
        m_almacen.Haz(QStringLiteral("DELETE FROM claves WHERE indice = ?"), {numero});
    }
    for (int nIndice : qAsConst(cambiados)) {
        VCMapObjeto const *pIndice = GetIndice(tabla.pNueva, nIndice);
        // The records already have their new layout here, because Aplica() converts all tables
        // before it calls this method.
        const quint32 nRepetidas = m_fichas.RehazClaves(*m_fichas.GetTabla(m_instancia, IdDe(tabla.pNueva)), nIndice);
        if (nRepetidas == 0)
            continue;
        QStringList campos;
        for (int nCampo : VCOrigenClaves(pIndice).m_campos)
            campos.append(nombreNuevo(nCampo).GetTexto());
        m_fallos.append(GetAvisoServidor(EAvisoServidor::ClaveRepetida)
                            .arg(IdDe(tabla.pNueva), IdDe(pIndice), campos.join(QLatin1String(", "))).arg(nRepetidas));
    }
}
