<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>VCGeneradorCharts</name>
    <message>
        <source>No se han podido leer las fichas del gráfico</source>
        <translation>The chart&apos;s records could not be read</translation>
    </message>
</context>
</TS>
