// A client reads and writes random records. After each write, it must read all records as they are on the server, also
// those that the write has changed indirectly.
#include "azar.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/tabla.h"
#include "libZeltClientRunGui/tallerprueba.h"
#include "model/values/vccampoobjeto.h"
#include "processes/vctransaccionexception.h"
#include "records/vcclientficha.h"
#include "records/vcmainsucursalrundata.h"
#include "records/vcregistro.h"
#include "records/vctransaccion.h"
#include <QApplication>

using T = EMITipoMapObjeto;

// Makes random writes in transactions and, after each one, compares what the client reads with
// what is stored, for the first 30 records of every table chosen. comoEnElServidor drives the
// loop: Escribe picks a record and changes, copies or deletes it, and Compara looks for the first
// difference. Both report with a text, in which an empty one means no write or no difference. The
// random choices come from m_azar, seeded for each round, so a seed repeats its sequence on the
// same data.
class tst_LecturasAlAzar : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase() { QVERIFY(m_taller.AbreMuestras()); }
    void comoEnElServidor_data() { AlAzar::Rondas(3); }
    void comoEnElServidor();

private:
    // Gives a number from 0 to nDe - 1. nDe must be above 0, as it is a divisor.
    int Uno(int nDe) { return int(m_azar() % quint32(nDe)); }
    // Uno(4) is 0 one time in four, and then the table is taken from the whole list. Otherwise it
    // is one of the first m_nTaller, so the workshop's tables get at least three writes in four.
    VCMapObjeto const *Tabla() { return m_tablas.at(Uno(Uno(4) ? m_nTaller : m_tablas.size())); }
    std::unique_ptr<VCClientFicha> Ficha(VCMapObjeto const *pTabla) const { return std::make_unique<VCClientFicha>(m_taller.m_pRaiz, pTabla->GetFullID()); }
    void PonValor(VCClientFicha &ficha, int nCampo);
    static QByteArray Valor(VCClientFicha &ficha, int nCampo);
    QString Escribe(VCMapObjeto const *pTabla, unsigned int nTransaccion);
    QString Compara();

    TallerPrueba m_taller;
    // Tables of the car workshop, which have the most links, and then the others.
    QList<VCMapObjeto const *> m_tablas;
    int m_nTaller = 0;
    std::mt19937 m_azar;
};

static constexpr unsigned int nFichas = 30;              // number of records tested in each table

// Sets a random value. Computed fields get none.
void tst_LecturasAlAzar::PonValor(VCClientFicha &ficha, int nCampo)
{
    VCMapObjeto const *pCampo = GetCampo(ficha.GetMapTabla(), nCampo);
    // The order of the cases matters. Drawings are object fields too, so they are handled before
    // the last case, which would fill them with text. That case also relies on the text types
    // coming first in the enumeration, up to AlfaUTF16.
    const EMITipoCampo eTipo = GetTipoCampo(pCampo);
    // A thousand million seconds are almost 32 years, so the times lie between 1990 and 2021. The
    // number is drawn for fields of other types too, which is part of the sequence that a seed
    // gives.
    const QDateTime tiempo = QDateTime(QDate(1990, 1, 1), QTime(0, 0)).addSecs(Uno(1000000000));
    if (eTipo == EMITipoCampo::Numerico)
        ficha.SetCampo(nCampo, VCDato(1 + Uno(90)));
    else if (eTipo == EMITipoCampo::Fecha || eTipo == EMITipoCampo::Hora || eTipo == EMITipoCampo::Tiempo)
        ficha.SetCampo(nCampo, VCDato(tiempo));
    else if (eTipo == EMITipoCampo::Booleano)
        ficha.SetCampo(nCampo, VCDato(Uno(2)));
    else if (eTipo == EMITipoCampo::Objeto && GetTipoCampoObjeto(pCampo) == EMITipoCampoObjeto::Dibujo) {
        QImage imagen(20, 10, QImage::Format_RGB32);
        imagen.fill(QColor::fromHsv(Uno(360), 200, 200));
        ficha.SetCampo(nCampo, imagen);
    } else if (eTipo <= EMITipoCampo::AlfaUTF16 || eTipo == EMITipoCampo::Objeto)
        ficha.SetCampo(nCampo, QString::fromUtf8("Ñú %1 中文").arg(Uno(1000)).repeated(eTipo == EMITipoCampo::Objeto ? Uno(3000) : 1));
}

// Returns the stored bytes of the field, also of object fields, whose contents are stored apart from the record.
QByteArray tst_LecturasAlAzar::Valor(VCClientFicha &ficha, int nCampo)
{
    VCMapObjeto const *pCampo = GetCampo(ficha.GetMapTabla(), nCampo);
    QByteArray bytes;
    ficha.GetCampoBuffer(nCampo, bytes);
    if (GetTipoCampo(pCampo) != EMITipoCampo::Objeto)
        return bytes;
    // The contents must be loaded before GetCampoObjeto can give them. If there is no object, the
    // result is empty bytes.
    ficha.LoadCampoObjeto(pCampo->GetIdentificador());
    VCCampoObjeto const *pObjeto = ficha.m_pRegistro->GetCampoObjeto(pCampo->GetIdentificador());
    return pObjeto ? pObjeto->GetContenido().GetBytes() : QByteArray();
}

// Changes, adds or deletes a random record. Returns what was done, or an empty text if nothing was written.
QString tst_LecturasAlAzar::Escribe(VCMapObjeto const *pTabla, unsigned int nTransaccion)
{
    const auto pFicha = Ficha(pTabla);
    const unsigned int nFicha = 1 + m_azar() % nFichas;
    // Not an error: the table may have fewer records, or an earlier write may have deleted this
    // one. The caller just tries again.
    if (!pFicha->Leer(nFicha))
        return QString();
    // Reads the record once more, now locked for the transaction, before it is changed or deleted.
    pFicha->LockLeer(nFicha, nTransaccion);
    const QString szQue = pTabla->GetIdentificador().GetTexto() + ' ' + QString::number(nFicha);
    if (Uno(6) == 0)
        return pFicha->Eliminar(nTransaccion) ? szQue + " deleted" : QString();
    QList<int> campos;                                   // mostly codes and pointers: others depend on them
    // A field is in the list as often as its weight says. With ten fields, of which one is the
    // code and two point to masters, there are 3 * 5 + 7 = 22 entries, and each of those three has
    // 5 chances in 22.
    for (int i = 0; i < NumeroCampos(pTabla); i++)
        campos += QVector<int>(i == GetNumeroCampoCodigo(pTabla) || GetTipoCampoPuntero(pTabla, i) == EMITipoCampoPuntero::Maestro ? 5 : 1, i).toList();
    const int nCampo = campos.at(Uno(campos.size()));
    VCMapObjeto const *pCampo = GetCampo(pTabla, nCampo);
    if (GetTipoCampoPuntero(pCampo) == EMITipoCampoPuntero::Maestro) {
        const auto pMaestro = Ficha(GetMapTablaEnlazada(pCampo));
        // A pointer gets a master that exists. If the random one doesn't, nothing is written.
        if (!pMaestro->Leer(1 + m_azar() % nFichas))
            return QString();
        pFicha->SetMaestro(nCampo, pMaestro.get());
    } else {
        PonValor(*pFicha, nCampo);
    }
    // Kept as the record holds it after setting it, before the write, to compare with what another
    // object reads later.
    const QByteArray puesto = Valor(*pFicha, nCampo);
    const bool bNueva = Uno(5) == 0;
    // Without a position, the record read above is added as a new one, with the same contents
    // except for the changed field.
    if (bNueva)
        pFicha->m_pRegistro->m_nDir = 0;
    if (!(bNueva ? pFicha->Agregar(nTransaccion) : pFicha->Modificar(nTransaccion)))
        return QString();
    const QString szHecho = szQue + ' ' + pCampo->GetIdentificador().GetTexto() + (bNueva ? " added" : " changed");
    const auto pOtra = Ficha(pTabla);
    // A new record may get another code than the one set here, so in that case it's enough that
    // the record can be read.
    const bool bCodigoPropio = bNueva && nCampo == GetNumeroCampoCodigo(pTabla);
    const bool bEsta = pOtra->Leer(pFicha->GetDir()) && (bCodigoPropio || Valor(*pOtra, nCampo) == puesto);
    return bEsta ? szHecho : szHecho + ", and not there";
}

QString tst_LecturasAlAzar::Compara()
{
    for (VCMapObjeto const *pTabla : qAsConst(m_tablas)) {
        const auto pFicha = Ficha(pTabla);
        for (unsigned int n = 1; n <= nFichas; n++) {
            const bool bHay = pFicha->Leer(n);
            const QByteArray leida = bHay ? pFicha->m_pRegistro->GetBuffer() : QByteArray();
            VCRegistro guardado(pTabla);
            guardado.m_nDir = n;
            // Reads the same record a second time, as for writing, into a VCRegistro of its own.
            // This is the reference for the client's normal read.
            const bool bGuardada = pFicha->GetSucursal()->LeerRegistroPara(VCMainSucursalRunData::EPara::Escribir, &guardado);
            // A record missing in both reads is right, and its fields are then skipped. One found
            // by a single read is a difference.
            if (bHay != bGuardada)
                return QStringLiteral("%1 %2: read %3").arg(pTabla->GetIdentificador().GetTexto()).arg(n).arg(bHay);
            for (int i = 0; bHay && i < NumeroCampos(pTabla); i++) {
                QString szLeido, szGuardado;
                pFicha->m_pRegistro->GetCampo(i, szLeido);
                guardado.GetCampo(i, szGuardado);
                if (szLeido != szGuardado)
                    return QStringLiteral("%1 %2, %3: read %4, stored %5").arg(pTabla->GetIdentificador().GetTexto()).arg(n)
                        .arg(GetCampo(pTabla, i)->GetIdentificador().GetTexto(), szLeido, szGuardado);
            }
        }
    }
    return QString();
}

void tst_LecturasAlAzar::comoEnElServidor()
{
    QFETCH(quint32, semilla);
    m_azar.seed(semilla);
    m_tablas.clear();
    for (char const *pszCaja : {"TALLERDAT", "MUESTRASDAT"}) {
        // Holds the number of tables before the current box. After the loop that is the number of
        // tables in TALLERDAT, so that box must come first.
        m_nTaller = m_tablas.size();
        QList<VCMapObjeto const *> tablas;
        GetEstibador()->GetCajaByAlias(pszCaja)->GetObjetos(T::Tabla, tablas);
        for (VCMapObjeto const *pTabla : qAsConst(tablas)) {
            if (GetResidenciaTabla(pTabla) != EMIResidenciaTabla::Memoria)
                m_tablas.append(pTabla);
        }
    }
    const int nVeces = AlAzar::Veces(50);
    QStringList hechos;
    // Checked before writing too, so that a later difference can be put down to the writes.
    QCOMPARE(Compara(), QString());
    // The ends of transactions are also added to hechos. The loop therefore finishes even if no
    // write succeeds.
    while (hechos.size() < nVeces) {
        VCTransaccion transaccion;
        QVERIFY(transaccion.Inicia(m_taller.m_pRaiz, "Al azar"));
        for (int n = 1 + Uno(5); n > 0; n--) {
            const QString szHecho = Escribe(Tabla(), transaccion.GetNumero());
            if (szHecho.isEmpty())
                continue;
            hechos.append(szHecho);
            QVERIFY2(!szHecho.endsWith("not there"), qPrintable(szHecho));
            const QString szOtra = Compara();
            // Shows the last five actions with the difference, since the cause may be an earlier
            // write of the same transaction.
            QVERIFY2(szOtra.isEmpty(), qPrintable(szOtra + "\n" + hechos.mid(qMax(0, hechos.size() - 5)).join('\n')));
        }
        const bool bAborta = Uno(2);
        QVERIFY(bAborta ? transaccion.Aborta() : transaccion.Finaliza());
        hechos.append(bAborta ? "undone" : "committed");
        // Compared again after the end of the transaction: if it was undone, the client must read
        // the former records, not those it saw during the transaction.
        QCOMPARE(Compara(), QString());
    }
}

QTEST_MAIN(tst_LecturasAlAzar)
#include "tst_lecturasalazar.moc"
