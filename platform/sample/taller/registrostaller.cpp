/*
 * Makes the sample records of five tables by arithmetic on the record number, without random
 * values, so that each run gives the same data. GetTablasTaller joins a table's name with its
 * number of records and the function that makes record n, counting from 1. Records refer to each
 * other by number, and shared functions keep them consistent: a line has the price of its article,
 * and an order picks a second vehicle just for a client who has two.
 */
#include "registrostaller.h"
#include <QDate>
#include <QImage>
#include <QPainter>

static constexpr int nClientes = 200, nArticulos = 140, nOrdenes = 400;

static QString Apellido(int n)
{
    static char const *const apsz[] = {"GARCIA", "LOPEZ", "MARTIN", "SANCHEZ", "RUIZ", "MORENO", "MUÑOZ", "ALONSO", "ROMERO", "NAVARRO",
                                       "TORRES", "RAMOS", "GIL", "SERRANO", "MOLINA", "ORTEGA", "DELGADO", "CASTRO", "ORTIZ", "RUBIO"};
    return QString::fromUtf8(apsz[n % 20]);
}

static QString NombrePila(int n)
{
    static char const *const apsz[] = {"Ana", "Luis", "Marta", "Pedro", "Elena", "Jorge", "Lucía", "Carlos", "Rosa", "Miguel",
                                       "Sara", "Javier", "Carmen", "Pablo", "Irene", "Diego", "Julia", "Andrés", "Clara", "Raúl"};
    return QString::fromUtf8(apsz[n % 20]);
}

// Draws the client's initials on a colour that depends on n.
static QImage Foto(QString const &szIniciales, int n)
{
    QImage imagen(96, 96, QImage::Format_RGB32);
    imagen.fill(QColor::fromHsv(n * 47 % 360, 110, 190));
    QPainter pintor(&imagen);
    QFont fuente = pintor.font();
    fuente.setPixelSize(42);
    pintor.setFont(fuente);
    pintor.setPen(Qt::white);
    pintor.drawText(imagen.rect(), Qt::AlignCenter, szIniciales);
    return imagen;
}

static VCValoresTaller Cliente(int n)
{
    // Without q the names would repeat after 20 clients, because the tables have 20 entries. It
    // shifts the second surname and the first name in each block: n = 1 takes entries 7, 8 and 11,
    // and n = 21 takes 7, 9 and 14.
    const int q = (n - 1) / 20;
    const QString szApellido = Apellido(7 * n), szNombre = NombrePila(11 * n + 3 * q);
    const int nNif = 99999000 + n;
    VCValoresTaller valores {
        {"NAME", szApellido + ' ' + Apellido(3 * n + q + 5) + ", " + szNombre},
        {"NIF", QString::number(nNif) + QLatin1Char("TRWAGMYFPDXBNJZSQVHLCKE"[nNif % 23])},
        {"TELEFONO", QString::number(600100000 + 37013 * n)},
        {"PROVINCIAS", QString::number(n % 8)},
        {"FECHA_ALTA", QDate(2019, 1, 1).addDays(13 * n % 2000)},
        {"LIMITE", 300 + 100 * (37 * n % 50)},
        {"ACTIVO", n % 9 != 0},
    };
    if (n % 10 == 0)
        valores.append({"FOTO", Foto(QString(szNombre.at(0)) + szApellido.at(0), n)});
    return valores;
}

// Each client has one vehicle, or two if this returns true.
static bool TieneDos(int nCliente) { return nCliente % 10 < 3; }

static VCValoresTaller Vehiculo(int n)
{
    static char const *const apszModelos[] = {"Turismo 1.2", "Turismo 1.6", "Familiar 2.0", "Furgoneta", "Todoterreno", "Descapotable", "Camioneta"};
    int nCliente = 0;
    // Hands out vehicles client by client until n is reached. Client 1 has two, so n = 1 and 2
    // belong to it, 3 and 4 to client 2, and 5 to client 3, who has one.
    for (int nHasta = 0; nHasta < n; nHasta += TieneDos(nCliente) ? 2 : 1)
        nCliente++;
    constexpr char aLetras[] = "BCDFGHJKLMNPRSTVWXYZ";
    // Four digits, padded with zeros, and three consonants: n = 1 gives 1271BCK. The digits alone
    // already differ for all 260 vehicles.
    const QString szMatricula = QStringLiteral("%1%2%3%4").arg((1234 + 37 * n) % 10000, 4, 10, QLatin1Char('0'))
        .arg(QLatin1Char(aLetras[n / 20 % 20])).arg(QLatin1Char(aLetras[n % 20])).arg(QLatin1Char(aLetras[7 * n % 20]));
    return {
        {"CLIENTES", nCliente},
        {"NAME", QString::fromLatin1(apszModelos[n % 7])},
        {"MATRICULA", szMatricula},
        {"KM", 4000 + 1733 * n % 180000},
    };
}

// Prices run from 1.5 to 99.9, in tenths. Article 1 costs (15 + 37) / 10 = 5.2.
static double PrecioArticulo(int m) { return (15 + 37 * m % 985) / 10.0; }

static VCValoresTaller Articulo(int m)
{
    static char const *const apszPiezas[] = {"Filtro de aceite", "Filtro de aire", "Bujía", "Pastilla de freno", "Disco de freno", "Correa", "Batería",
                                             "Lámpara", "Escobilla", "Amortiguador", "Manguito", "Junta", "Rodamiento", "Aceite"};
    const QString szCodigo = QStringLiteral("843%1").arg(100000000 + 7919 * m);
    // Check digit of an EAN-13 code: the twelve digits are weighted 1 and 3 in turn. For m = 1,
    // 843100007919 adds up to 88, so the digit is 2. The outer modulo below turns a 10 into 0 when
    // the sum already ends in 0.
    int nSuma = 0;
    for (int i = 0; i < 12; i++)
        nSuma += szCodigo.at(i).digitValue() * (i % 2 ? 3 : 1);
    return {
        {"NAME", QStringLiteral("%1 %2").arg(QString::fromUtf8(apszPiezas[(m - 1) / 10])).arg((m - 1) % 10 + 1)},
        {"CODBAR", szCodigo + QString::number((10 - nSuma % 10) % 10)},
        {"REFPROV", QStringLiteral("R%1").arg(1000 + 13 * m)},
        {"PRECIO", PrecioArticulo(m)},
        {"TIPOSIVA", QString(QLatin1Char("GGGRS"[m % 5]))},
    };
}

// Lines j of one order are 29 articles apart, so its two or three lines have different articles.
// The result lies between 1 and nArticulos.
static int ArticuloDeLinea(int k, int j) { return (3 * k + 29 * j) % nArticulos + 1; }
static int CantidadDeLinea(int k, int j) { return 1 + (k + j) % 4; }
static int DescuentoDeOrden(int k) { return k % 5 ? 0 : 10; }

static VCValoresTaller Orden(int k)
{
    // As 17 and 200 have no common factor, the orders go through all clients before repeating one;
    // 400 orders give two to each.
    const int nCliente = 17 * k % nClientes + 1;
    return {
        {"CLIENTES", nCliente},
        {"VEHICULOS", TieneDos(nCliente) && k % 2 == 0 ? 2 : 1},
        {"FECHA", QDate(2024, 1, 2).addDays(7 * k % 360)},
        {"ESTADOS", QString(QLatin1Char("ACTF"[k % 4]))},
    };
}

static VCValoresTaller Linea(int n)
{
    const int k = (n - 1) / 5 * 2 + ((n - 1) % 5 < 2 ? 1 : 2);              // alternately 2 and 3 lines per order
    const int j = (n - 1) % 5 < 2 ? (n - 1) % 5 + 1 : (n - 1) % 5 - 1;
    const int m = ArticuloDeLinea(k, j);
    return {
        {"ORDENES", k},
        {"ARTICULOS", m},
        {"CANTIDAD", CantidadDeLinea(k, j)},
        {"PRECIO", PrecioArticulo(m)},
        {"DTO", DescuentoDeOrden(k)},
    };
}

QVector<VCTablaTaller> const &GetTablasTaller()
{
    // The counts depend on the rules above. Of 200 clients, 60 have a second vehicle, which makes
    // 260, and 400 orders with 2 or 3 lines in turn make 1000. Changing nClientes or nOrdenes
    // means working these out again.
    static const QVector<VCTablaTaller> tablas {
        {"CLIENTES", nClientes, Cliente}, {"VEHICULOS", 260, Vehiculo}, {"ARTICULOS", nArticulos, Articulo},
        {"ORDENES", nOrdenes, Orden},     {"LINEAS", 1000, Linea},
    };
    return tablas;
}
