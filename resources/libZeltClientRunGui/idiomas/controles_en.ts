<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>VCPVControl</name>
    <message>
        <source>Aquí no se ofrece &quot;%1&quot;</source>
        <translation>&quot;%1&quot; is not offered here</translation>
    </message>
    <message>
        <source>La transacción %1 ha sido deshecha</source>
        <translation>The transaction %1 has been undone</translation>
    </message>
</context>
<context>
    <name>VCProcesadorClient</name>
    <message>
        <source>Este programa no ofrece objetos del tipo &quot;%1&quot;: %2</source>
        <translation>This program does not offer objects of the type &quot;%1&quot;: %2</translation>
    </message>
    <message>
        <source>%1 sólo puede ejecutarse en primer plano</source>
        <translation>%1 can only run in the foreground</translation>
    </message>
</context>
<context>
    <name>VCMainSucursalRunApp</name>
    <message>
        <source>Cargando proyectos de aplicación</source>
        <translation>Loading application projects</translation>
    </message>
</context>
<context>
    <name>VCMainSucursalRunData</name>
    <message>
        <source>Cargando proyectos de datos</source>
        <translation>Loading data projects</translation>
    </message>
</context>
</TS>
