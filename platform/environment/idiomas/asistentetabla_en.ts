<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>Drafton</name>
    <message>
        <source>Nueva &amp;tabla...</source>
        <translation>New t&amp;able...</translation>
    </message>
</context>
</TS>
