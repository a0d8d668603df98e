<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>VCInstanciasSelectModel</name>
    <message>
        <source>Nombre</source>
        <translation>Name</translation>
    </message>
</context>
<context>
    <name>VCCalculadoraWidget</name>
    <message>
        <source>Borrar</source>
        <translation>Clear</translation>
    </message>
    <message>
        <source>Borrar todo</source>
        <translation>Clear all</translation>
    </message>
    <message>
        <source>Raíz</source>
        <translation>Root</translation>
    </message>
    <message>
        <source>+</source>
        <translation>+</translation>
    </message>
    <message>
        <source>-</source>
        <translation>-</translation>
    </message>
    <message>
        <source>×</source>
        <translation>×</translation>
    </message>
    <message>
        <source>÷</source>
        <translation>÷</translation>
    </message>
    <message>
        <source>±</source>
        <translation>±</translation>
    </message>
    <message>
        <source>&lt;--</source>
        <translation>&lt;--</translation>
    </message>
    <message>
        <source>MC</source>
        <translation>MC</translation>
    </message>
    <message>
        <source>MR</source>
        <translation>MR</translation>
    </message>
    <message>
        <source>MS</source>
        <translation>MS</translation>
    </message>
    <message>
        <source>M+</source>
        <translation>M+</translation>
    </message>
    <message>
        <source>x²</source>
        <translation>x²</translation>
    </message>
    <message>
        <source>%</source>
        <translation>%</translation>
    </message>
    <message>
        <source>1/x</source>
        <translation>1/x</translation>
    </message>
    <message>
        <source>=</source>
        <translation>=</translation>
    </message>
    <message>
        <source>####</source>
        <translation>####</translation>
    </message>
</context>
<context>
    <name>VCDlgCreditos</name>
    <message>
        <source>Créditos de %1</source>
        <translation>Credits of %1</translation>
    </message>
</context>
<context>
    <name>VCDlgAcercaDe</name>
    <message>
        <source>Acerca de Korlan %1</source>
        <translation>About Korlan %1</translation>
    </message>
    <message>
        <source>Aceptar</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>Créditos</source>
        <translation>Credits</translation>
    </message>
    <message>
        <source>&lt;font color=&apos;#808080&apos;&gt;© Korlan %1. Todos los derechos reservados. Korlan es una marca de su titular.&lt;br/&gt;&lt;br/&gt;Página web: &lt;a href=&apos;https://korlan.example&apos; target=&quot;_blank&quot;&gt;&lt;font color=&apos;#FF0000&apos;&gt;korlan.example&lt;/font&gt;&lt;/a&gt;&lt;/font&gt;</source>
        <translation>&lt;font color=&apos;#808080&apos;&gt;© Korlan %1. All rights reserved. Korlan is a trade mark of its owner.&lt;br/&gt;&lt;br/&gt;Home page: &lt;a href=&apos;https://korlan.example&apos; target=&quot;_blank&quot;&gt;&lt;font color=&apos;#FF0000&apos;&gt;korlan.example&lt;/font&gt;&lt;/a&gt;&lt;/font&gt;</translation>
    </message>
    <message>
        <source>Advertencia: este programa está protegido por las leyes de propiedad intelectual. No puede copiarse ni distribuirse, en todo o en parte, fuera de lo que permite su licencia.</source>
        <translation>Warning: this program is protected by copyright law. It may not be copied or distributed, in whole or in part, beyond what its licence allows.</translation>
    </message>
    <message>
        <source>&lt;body bgcolor=#EFEFEF&gt;&lt;font color=&apos;#606060&apos;&gt; Información del sistema:&lt;br&gt; Versión de Korlan: &lt;b&gt;%1&lt;/b&gt;&lt;br&gt; Versión de Qt: &lt;b&gt;%2&lt;/b&gt;&lt;br&gt; Sistema operativo: &lt;b&gt;%3&lt;/b&gt;&lt;br&gt; Arquitectura Korlan: &lt;b&gt;%4 bits&lt;/b&gt;&lt;br&gt; Memoria total del sistema: &lt;b&gt;%5 Mb&lt;/b&gt;&lt;br&gt; Porcentaje memoria ocupada: &lt;b&gt;%6%&lt;/b&gt;&lt;br&gt;%7&lt;/font&gt;&lt;/body&gt;</source>
        <translation>&lt;body bgcolor=#EFEFEF&gt;&lt;font color=&apos;#606060&apos;&gt; System information:&lt;br&gt; Korlan version: &lt;b&gt;%1&lt;/b&gt;&lt;br&gt; Qt version: &lt;b&gt;%2&lt;/b&gt;&lt;br&gt; Operating system: &lt;b&gt;%3&lt;/b&gt;&lt;br&gt; Korlan architecture: &lt;b&gt;%4 bits&lt;/b&gt;&lt;br&gt; Total memory: &lt;b&gt;%5 Mb&lt;/b&gt;&lt;br&gt; Memory in use: &lt;b&gt;%6%&lt;/b&gt;&lt;br&gt;%7&lt;/font&gt;&lt;/body&gt;</translation>
    </message>
    <message>
        <source>Huella digital (SHA1): %1&lt;br/&gt;</source>
        <translation>Fingerprint (SHA1): %1&lt;br/&gt;</translation>
    </message>
    <message>
        <source>Huella digital (MD5): %1&lt;br/&gt;</source>
        <translation>Fingerprint (MD5): %1&lt;br/&gt;</translation>
    </message>
    <message>
        <source>Huella digital (SHA256): %1&lt;br/&gt;</source>
        <translation>Fingerprint (SHA256): %1&lt;br/&gt;</translation>
    </message>
    <message>
        <source>Fecha de vigencia: %1&lt;br/&gt;</source>
        <translation>Valid from: %1&lt;br/&gt;</translation>
    </message>
    <message>
        <source>Fecha de caducidad: %1&lt;br/&gt;</source>
        <translation>Valid until: %1&lt;br/&gt;</translation>
    </message>
    <message>
        <source>Emisor: %1&lt;br/&gt;</source>
        <translation>Issuer: %1&lt;br/&gt;</translation>
    </message>
    <message>
        <source>Sujeto: %1&lt;br/&gt;</source>
        <translation>Subject: %1&lt;br/&gt;</translation>
    </message>
    <message>
        <source>Version: %1&lt;br/&gt;</source>
        <translation>Version: %1&lt;br/&gt;</translation>
    </message>
    <message>
        <source>Encriptación: %1&lt;br/&gt;Protocolo: %2&lt;br/&gt;Bits soportados: %3&lt;br/&gt;Bits usados: %4&lt;br/&gt;</source>
        <translation>Cipher: %1&lt;br/&gt;Protocol: %2&lt;br/&gt;Supported bits: %3&lt;br/&gt;Used bits: %4&lt;br/&gt;</translation>
    </message>
    <message>
        <source>La cadena de certificados del host con la huella digital SHA1 %1 puede no ser de plena confianza:</source>
        <translation>The certificate chain of the host with the SHA1 fingerprint %1 may not be fully trustworthy:</translation>
    </message>
    <message>
        <source>Parámetros TLS/SSL:&lt;br/&gt;</source>
        <translation>TLS/SSL parameters:&lt;br/&gt;</translation>
    </message>
    <message>
        <source>Certificado TLS/SSL:&lt;br/&gt;&lt;b&gt;%7&lt;/b&gt;</source>
        <translation>TLS/SSL certificate:&lt;br/&gt;&lt;b&gt;%7&lt;/b&gt;</translation>
    </message>
</context>
</TS>
