/** Brands and models without adverts: they make the lists as long as a real marketplace's. */
export const moreCars = `
Abarth: 500, 595, 695, 124 Spider, Grande Punto, Punto Evo, 600e
AC: Ace, Aceca, Cobra, Frua
Acura: ADX, CL, CSX, EL, ILX, Integra, Legend, MDX, NSX, RDX, RL, RLX, RSX, SLX, TL, TLX, TSX, Vigor, ZDX
Adler: Diplomat, Primus, Trumpf Junior
Aiways: U5, U6
Aixam: City, Coupe, Crossline, Crossover, GTO, Minauto, Roadline, Scouty
Alfa Romeo: 33, 75, 90, 145, 146, 147, 155, 156, 159, 164, 166, 4C, Alfasud, Alfetta, Brera, Crosswagon, Giulia, Giulietta, GT, GTV, Junior, MiTo, Montreal, SZ, Spider, Stelvio, Tonale
Alpina: B3, B4, B5, B6, B7, B8, B10, B12, D3, D4, D5, XB7, XD3, XD4
Alpine: A110, A290, A310, A390, A610, GTA
AM General: HMMWV
AMC: Ambassador, AMX, Concord, Eagle, Gremlin, Hornet, Javelin, Matador, Pacer, Rambler, Spirit
Apal: 21541, Stalker
Arcfox: Alpha S, Alpha T, Kaola
Ariel: Atom, Nomad
Aro: 10, 24, 240, 241, 243, 244, 246, 320, 328, Spartana
Asia: Retona, Rocsta, Topic, Towner
Aston Martin: Bulldog, Cygnet, DB4, DB5, DB6, DB7, DB9, DB11, DB12, DBS, DBX, Lagonda, One-77, Rapide, Valhalla, Valkyrie, Vanquish, Vantage, Virage, Vulcan
Audi: 50, 80, 90, 100, 200, A1, A2, A3, A5, A7, A8, Cabriolet, Coupe, e-tron, e-tron GT, Q2, Q3, Q4 e-tron, Q6 e-tron, Q7, Q8, Quattro, R8, RS 3, RS 4, RS 5, RS 6, RS 7, RS Q3, RS Q8, S1, S2, S3, S4, S5, S6, S7, S8, SQ5, SQ7, SQ8, TT, TT RS, TTS, V8
Aurus: Komendant, Senat
Austin: Allegro, Ambassador, FX4, Maestro, Maxi, Metro, Mini, Montego, Princess
Austin-Healey: 100, 3000, Sprite
Autobianchi: A 112, Primula, Y10
Avatr: 07, 11, 12
BAIC: A1, BJ20, BJ30, BJ40, BJ60, BJ80, BJ2026, EU5, Senova D20, Senova D50, Senova X25, Senova X35, Senova X55, Senova X65, U5 Plus, X3, X7
Bajaj: Qute
Baltijas Dzips: BD-1322
Baojun: 310, 360, 510, 530, 630, 730, E100, E200, Kiwi, RC-5, RC-6, RM-5, RS-3, RS-5, RS-7, Yep
Barkas: B1000
Baw: Ace M7, MPV, Tonik, Yusheng 007
Bedford: Astra, Blitz, CF, Rascal
Belgee: S50, X50, X70
Bentley: Arnage, Azure, Bacalar, Bentayga, Brooklands, Continental, Continental Flying Spur, Continental GT, Eight, Flying Spur, Mulsanne, R Type, S, T-Series, Turbo R
Bertone: Freeclimber
Bestune: B70, B90, M9, Pony, T33, T55, T77, T90, T99
Bilenkin: Vintage
Bio Auto: evA-2, evA-4
Bitter: CD, Type 3, Vero
BMW: 02, 1M, 1500, 1600, 1800, 2000, 2800, 3.0, 321, 326, 340, 501, 502, 600, 700, E3, E9, i3, i4, i5, i7, i8, iX, iX1, iX2, iX3, Isetta, M1, M2, M3, M4, M5, M6, M8, Neue Klasse, Seria 1, Seria 2, Seria 2 Active Tourer, Seria 2 Gran Tourer, Seria 4, Seria 6, Seria 7, Seria 8, X1, X2, X3, X3 M, X4, X4 M, X5 M, X6, X6 M, X7, XM, Z1, Z3, Z4, Z8
Bolloré: Bluecar
Borgward: 2000, BX5, BX6, BX7, Hansa, Isabella
Brabus: 7.3S, B35S, G V12, ML 63, SV12, Ultimate
Brilliance: FRV, FSV, H220, H230, H320, H330, H530, M1, M2, M3, V3, V5, V6, V7
Bristol: 411, Blenheim, Bullet, Fighter
Bufori: Geneva, La Joya
Bugatti: Bolide, Centodieci, Chiron, Divo, EB 110, EB 112, Mistral, Tourbillon, Type 35, Veyron
Buick: Cascada, Century, Electra, Enclave, Encore, Encore GX, Envision, Envista, Estate Wagon, Excelle, GL8, LaCrosse, LeSabre, Lucerne, Park Avenue, Rainier, Reatta, Regal, Rendezvous, Riviera, Roadmaster, Skyhawk, Skylark, Special, Super, Terraza, Velite, Verano, Wildcat
BYD: Atto 2, Atto 3, Chazor, Dolphin, Dolphin Mini, e2, e3, e5, e6, F0, F3, F5, F6, F8, Flyer, G3, G6, Han, L3, Leopard 5, M6, Qin, Qin Plus, S6, S7, Sea Lion 06, Sea Lion 07, Seagull, Seal, Seal U, Shark, Song, Song L, Song Plus, Tang, Yuan, Yuan Plus, Yuan Up
Byvin: BD132J, BD326J
Cadillac: Allante, ATS, BLS, Brougham, Catera, Celestiq, Cimarron, CT4, CT5, CT6, CTS, DeVille, DTS, Eldorado, ELR, Escalade, Fleetwood, GT4, LSE, Lyriq, Optiq, Seville, Sixty Special, SRX, STS, Vistiq, XLR, XT4, XT5, XT6, XTS
Callaway: C12
Carbodies: FX4
Caterham: 21, CSR, Seven
Chana: Benni, Benni-mini, Raeton
Changan: Alsvin, Benni, CS15, CS35, CS35 Plus, CS55, CS55 Plus, CS75, CS75 Plus, CS85, CS95, Deepal S7, Eado, Eado Plus, Hunter Plus, Lamore, Lumin, Raeton, Uni-K, Uni-L, Uni-S, Uni-T, Uni-V, Uni-Z, X5 Plus, X7 Plus, Z-Shine
ChangFeng: Flying, SUV
Chery: Amulet, Arrizo 3, Arrizo 5, Arrizo 6, Arrizo 7, Arrizo 8, B13, Bonus, Bonus 3, CrossEastar, E5, eQ, eQ1, Explore 06, Fora, Fulwin, Indis, IQ, Karry, Kimo, M11, Oriental Son, QQ, QQ6, QQme, Sweet, Tiggo, Tiggo 2, Tiggo 3, Tiggo 3x, Tiggo 4, Tiggo 5, Tiggo 5x, Tiggo 7, Tiggo 7 Pro, Tiggo 8, Tiggo 8 Pro, Tiggo 9, Very, Windcloud
CheryExeed: LX, TXL, VX
Chevrolet: Alero, Astra, Astro, Avalanche, Aveo, Bel Air, Beretta, Blazer, Bolt, Bolt EUV, C-10, C/K, Camaro, Caprice, Captiva, Cavalier, Celebrity, Celta, Chevelle, Chevette, Citation, Classic, Cobalt, Colorado, Corsa, Corsica, Corvair, Corvette, Cruze, Damas, Deluxe, El Camino, Epica, Equinox, Evanda, Express, Fleetmaster, Groove, HHR, Impala, Kalos, Lacetti, Lanos, Lumina, LUV, Malibu, Matiz, Menlo, Metro, Monte Carlo, Monza, MW, Nexia, Niva, Nova, Nubira, Omega, Onix, Optra, Orlando, Prizm, Rezzo, S-10, Sail, Sequel, Silverado, Sonic, Spark, Spin, SS, SSR, Starcraft, Suburban, Tacuma, Tahoe, Tavera, Tracker, TrailBlazer, Trans Sport, Traverse, Trax, Uplander, Van, Vectra, Venture, Viva, Volt, Zafira
Chrysler: 180, 200, 300, 300C, 300M, Aspen, Cirrus, Concorde, Cordoba, Crossfire, Daytona, Dynasty, Fifth Avenue, Imperial, Intrepid, LeBaron, LHS, Nassau, Neon, New Yorker, Newport, Pacifica, Prowler, PT Cruiser, Saratoga, Sebring, Stratus, TC by Maserati, Town & Country, Viper, Vision, Voyager, Windsor
Citroen: 2 CV, Acadiane, Ami, AX, Berlingo, BX, C-Crosser, C-Elysee, C-Triomphe, C-Zero, C1, C2, C3, C3 Aircross, C3 Picasso, C3 Pluriel, C3-XR, C4, C4 Aircross, C4 Cactus, C4 Picasso, C4 SpaceTourer, C4 X, C5, C5 Aircross, C5 X, C6, C8, C15, C25, C35, CX, DS, DS3, DS4, DS5, Dyane, E-Mehari, Evasion, GS, Jumper, Jumpy, LN, LNA, Mehari, Nemo, Saxo, SM, SpaceTourer, Traction Avant, Visa, Xantia, XM, Xsara, Xsara Picasso, ZX
Cizeta: V16t
Coggiola: T Rex
Cord: L-29
Cupra: Ateca, Born, Formentor, Leon, Tavascan, Terramar
Dadi: City Leading, Shuttle, Smoothing
Daewoo: Alpheon, Arcadia, Brougham, Chairman, Cielo, Damas, Espero, Evanda, G2X, Gentra, Kalos, Korando, Lacetti, Lanos, Le Mans, Leganza, Magnus, Matiz, Musso, Nexia, Nubira, Prince, Racer, Rezzo, Royale, Sens, Super Salon, Tacuma, Tico, Tosca, Winstorm
Daihatsu: Altis, Applause, Atrai, Be-go, Boon, Cast, Ceria, Charade, Charmant, Coo, Copen, Cuore, Delta, Domino, Esse, Extol, Fellow, Feroza, Gran Move, Hijet, Leeza, Materia, MAX, Mebius, Midget, Mira, Mira Gino, Move, Naked, Opti, Pyzar, Rocky, Rugger, Sirion, Sonica, Storia, Taft, Tanto, Terios, Thor, Trevis, Wake, Wildcat, Xenia, YRV
Daimler: 2.5 V8, DS420, Sovereign, X300, X308, X350, XJ40, XJS
Dallara: Stradale
Datsun: 240Z, 280ZX, 720, Bluebird, Cherry, GO, GO+, Laurel, mi-DO, on-DO, redi-GO, Stanza, Sunny, Urvan, Violet
Dayun: Yuehu
De Tomaso: Bigua, Deauville, Guara, Longchamp, Mangusta, P72, Pantera, Vallelunga
Deco Rides: Zephyr
Deepal: G318, L07, S05, S07, SL03
Delage: D12
DeLorean: Alpha5, DMC-12
Denza: 500, D9, N7, N8, Z9
Derways: Aurora, Cowboy, Land Crown, Plutus, Saladin, Shuttle
DeSoto: Custom, Firedome
DKW: 3=6, F5, F7, F8, F12, Junior, Monza
Dodge: 400, 600, Aries, Aspen, Avenger, Caliber, Caravan, Challenger, Charger, Colt, Custom Royal, D/W Series, Dakota, Dart, Daytona, Diplomat, Durango, Dynasty, Hornet, Intrepid, Journey, Lancer, Magnum, Mayfair, Monaco, Neon, Nitro, Omni, Polara, Raider, Ram, Ramcharger, Shadow, Spirit, Stealth, Stratus, Super Bee, Viper
DongFeng: 370, 580, A30, AX7, Aeolus Yixuan, Fengshen E70, Forthing T5 Evo, Forthing Yacht, H30 Cross, Honda Crider, Huge, Mage, MPV, Nammi 01, Oting, Rich, S30, Shine, Shine Max, T5 EVO
Doninvest: Assol, Kondor, Orion
Donkervoort: D8, D10, F22
DR: 1, 3, 4, 5, 6, F35
DS: 3, 3 Crossback, 4, 4 Crossback, 5, 6, 7 Crossback, 9, N°8
DW Hower: H3, H5
E-Car: GD04B
Eagle: Premier, Summit, Talon, Vision
Eagle Cars: SS
Everus: S1, VE-1
Evolute: i-Jet, i-Joy, i-Pro, i-Sky, i-Space
Excalibur: Phantom, Series IV, Series V
Exeed: Exlantix ES, LX, RX, TXL, VX
Facel Vega: Excellence, Facel II, Facellia, HK500
Fang Cheng Bao: Bao 3, Bao 5, Bao 8
FAW: B50, B70, B90, Besturn X40, Besturn X80, City Golf, D60, Jinn, Oley, R7, V2, V5, Vita, X80
Ferrari: 12Cilindri, 208/308, 246 Dino, 250 GTO, 288 GTO, 296, 328, 348, 360, 365, 400, 412, 430, 456, 458, 488, 512 BB, 512 TR, 550, 575M, 599, 612, 812, California, Daytona SP3, Enzo, F12berlinetta, F355, F40, F50, F8, FF, FXX-K, GTC4Lusso, LaFerrari, Mondial, Monza SP, Portofino, Purosangue, Roma, SF90, Testarossa
Fiat: 124, 124 Spider, 125, 126, 127, 128, 130, 131, 132, 238, 500, 500L, 500X, 508, 600, 850, 900T, 1100, Albea, Argenta, Argo, Barchetta, Brava, Bravo, Cinquecento, Coupe, Croma, Cronos, Dino, Doblo, Ducato, Duna, Fastback, Fiorino, Freemont, Fullback, Idea, Linea, Marea, Mobi, Multipla, Palio, Panda, Pulse, Punto, Qubo, Regata, Ritmo, Scudo, Sedici, Seicento, Siena, Stilo, Strada, Talento, Tempra, Tipo, Topolino, Toro, Ulysse, Uno, X1/9
Fisker: Karma, Ocean
Flanker: F
Ford: Aerostar, Aspire, B-MAX, Bantam, Bronco, Bronco Sport, Bronco-II, C-MAX, Capri, Consul, Contour, Cortina, Cougar, Courier, Crestline, Crown Victoria, Custom, Econoline, EcoSport, Edge, Escape, Escort, Everest, Evos, Excursion, Expedition, Explorer, F-150, F-250, F-350, Fairlane, Fairmont, Falcon, Festiva, Fiesta, Figo, Five Hundred, Flex, Freda, Freestar, Freestyle, Fusion, Galaxie, Galaxy, Granada, Grand C-MAX, GT, GT40, Ikon, Ixion, KA, Kuga, Laser, LTD, M151, Mainline, Maverick, Mercury, Model A, Model T, Mondeo, Mustang, Mustang Mach-E, Orion, Probe, Puma, Ranchero, Ranger, S-MAX, Scorpio, Shelby, Sierra, Spectron, Taunus, Taurus, Taurus X, Telstar, Tempo, Territory, Thunderbird, Torino, Tourneo Connect, Tourneo Courier, Tourneo Custom, Transit Connect, Transit Courier, Transit Custom, Windstar
Forthing: Friday, S7, T5, Yacht
Foton: Midi, Sauvana, Toano, Tunland, Tunland V9, View
FSO: 125p, Atou, Caro, Polonez, Syrena, Warszawa
FSR: Tarpan
Fuqi: 6500
GAC: Aion S, Aion V, Aion Y, Emkoo, Empow, GN8, GS3, GS4, GS5, GS8, M8, S7
GAZ: 12 ZIM, 13 Ciaika, 14 Ciaika, 18, 21 Volga, 22, 24 Volga, 64, 67, 69, 2308 Ataman, 2330 Tigr, 3102 Volga, 3103 Volga, 3105 Volga, 3110 Volga, 3111 Volga, 31029 Volga, 31105 Volga, Gazelle, M-1, M-20 Pobeda, M-72, Siber, Sobol, Volga Siber
Geely: Atlas, Atlas Pro, Beauty Leopard, Binyue, Boyue, CK, Cityray, Coolray, Emgrand, Emgrand 7, Emgrand EC7, Emgrand EC8, Emgrand GT, Emgrand X7, EX5, FC (Vision), Galaxy E5, Galaxy E8, Galaxy L6, Galaxy L7, GC6, GC9, Geometry A, Geometry C, GS, Haoqing, Icon, Jiaji, LC (Panda), Merrie, MK, MK Cross, Monjaro, MR, Okavango, Otaka, Preface, SC7, SL, Tugella, TX4, Uliou, Xingyue L
Genesis: G70, G80, G90, GV60, GV70, GV80
Geo: Metro, Prizm, Spectrum, Storm, Tracker
GMA: T.33, T.50
GMC: 100, Acadia, Canyon, Caballero, Envoy, Hummer EV, Jimmy, S-15, Safari, Savana, Sierra, Sonoma, Suburban, Syclone, Terrain, Typhoon, Vandura, Yukon
Goggomobil: TS, T250
Gonow: Aoosed, Finite, GX6, Jetstar, Troy
Gordon: Roadster
GP: Madison
Great Wall: Coolbear, Cowry, Deer, Florid, Hover, Hover H3, Hover H5, Hover H6, Hover M2, Hover M4, King Kong Poer, Pegasus, Peri, Poer, Safe, Sailor, Sing RUV, Socool, Tank 300, Tank 500, Voleex C10, Voleex C30, Wingle, Wingle 5, Wingle 7
Hafei: Brio, Lobo, Princip, Saibao, Sigma, Simbo, Zhongyi
Haima: 1, 2, 3, 6P, 7, 7X, 8S, EV, Family, Freema, M3, M6, S5, S7
Hanomag: Rekord
Hanteng: X5, X7
Haval: Dargo, F5, F7, F7x, H1, H2, H2s, H3, H4, H5, H6, H6 Coupe, H6S, H7, H8, H9, Jolion, M6, Raptor
Hawtai: B11, Boliger, Laville, Santa Fe
Heinkel: Typ 154
Hennessey: Venom F5, Venom GT
Hindustan: Ambassador, Contessa
Hino: Contessa 900
HiPhi: A, X, Y, Z
Hispano-Suiza: Carmen, H6, K6
Holden: Apollo, Astra, Barina, Calais, Caprice, Captiva, Colorado, Commodore, Cruze, Frontera, Jackaroo, Monaro, Rodeo, Statesman, Suburban, UTE, Vectra, Zafira
Honda: 145, Accord, Acty, Airwave, Amaze, Ascot, Avancier, Ballade, Beat, BR-V, Breeze, Brio, Capa, City, Clarity, Concerto, CR-X, CR-Z, Crider, Crossroad, Crosstour, CRX del Sol, Domani, e, e:Ny1, Edix, Element, ENP1, ENS1, Envix, Fit, Fit Aria, Fit Shuttle, FR-V, Freed, Gienia, Grace, Greiz, HR-V, Insight, Inspire, Integra, Jade, Jazz, Lagreat, Legend, Life, Logo, M-NV, MDX, Mobilio, Mobilio Spike, N-BOX, N-ONE, N-VAN, N-WGN, NSX, Odyssey, Orthia, Partner, Passport, Pilot, Prelude, Prologue, Quint, Rafaga, Ridgeline, S2000, S500, S660, Saber, Shuttle, SM-X, Spirior, Stepwgn, Stream, That'S, Today, Torneo, UR-V, Vamos, Vezel, Vigor, WR-V, XR-V, Z, Zest, ZR-V
Hongqi: CA770, E-HS3, E-HS9, E-QM5, H5, H6, H7, H9, HQ9, HS3, HS5, HS7, L5, Ousado
Horch: 830, 853
Hozon: Neta Aya, Neta GT, Neta L, Neta S, Neta U, Neta V, Neta X
HSO: Bull
HuangHai: Antelope, Landscape, N1, Plutus
Huaxiang: Fuqi
Hudson: Deluxe, Hornet, Super Six
Hummer: H1, H2, H3
Hurtan: Albaycin, Grand Albaycin
Hyundai: Accent, Aslan, Atos, Avante, Azera, Bayon, Casper, Celesta, Centennial, Click, Coupe, Creta, Custo, Dynasty, Elantra, Encino, Entourage, Equus, Excel, Galloper, Genesis, Genesis Coupe, Getz, Grand Starex, Grandeur, H-1, H-100, H-200, H350, HB20, i10, i20, i40, Inster, Ioniq, Ioniq 5, Ioniq 6, Ioniq 9, ix20, ix35, ix55, Kona, Lantra, Lavita, Libero, Marcia, Matrix, Maxcruz, Mistra, Mufasa, Nexo, Palisade, Pony, Porter, Presto, Santa Cruz, Santa Fe, Santamo, Santro, Scoupe, Solaris, Sonata, Starex, Staria, Stellar, Tiburon, Trajet, Tuscani, Veloster, Venue, Veracruz, Verna, Xcent, XG
iCar: 03, V23
IM: L6, L7, LS6, LS7
Infiniti: ESQ, EX, FX, G, I, J, JX, M, Q30, Q40, Q45, Q50, Q60, Q70, QX4, QX30, QX50, QX55, QX56, QX60, QX70, QX80
Ineos: Grenadier, Quartermaster
Innocenti: Elba, Koral, Mille, Mini
International: Scout, Travelall
Invicta: S1
Iran Khodro: Dena, Dena Plus, Rana, Runna, Samand, Sarir, Soren, Tara
Isdera: Commendatore, Imperator, Spyder
Isuzu: 117, Amigo, Ascender, Aska, Axiom, Bellett, Bighorn, Como, D-Max, Fargo, Filly, Florian, Gemini, Impulse, KB, MU, MU-7, MU-X, Oasis, Panther, Piazza, Rodeo, Stylus, TF (Pickup), Trooper, VehiCross, Wizard
Iveco: Daily, Massif
JAC: A5 Plus, E40X, iEV7S, J2, J3, J4, J5, J6, J7, JS3, JS4, JS6, M1, M5, N-series, Refine, Rein, S1, S3, S4, S5, S7, Sehol E10X, T6, T8, T9
Jaecoo: 5, 7, 8
Jaguar: 240, 340, 420, D-type, E-Pace, E-type, F-Pace, F-type, I-Pace, Mark 2, Mark IX, Mark X, S-type, SS, X-type, XE, XF, XFR, XJ, XJ220, XJR, XJS, XK, XKR
Jeep: Avenger, Cherokee, CJ, Comanche, Commander, Compass, Gladiator, Grand Cherokee, Grand Wagoneer, Liberty, Patriot, Recon, Renegade, Wagoneer, Wrangler
Jensen: CV8, Interceptor, S-V8
Jetour: Dashing, Shanhai T2, T1, T2, Traveller, X50, X70, X70 Plus, X90, X90 Plus, X95
Jetta: VA3, VS5, VS7
Jiangnan: Alto
Jinbei: Granse, Haise
JMC: Baodian, Grand Avenue, Vigus, Yuhu, Yusheng
JMEV: E200, EV3
Jonway: A380, UFO
Kaiyi: E5, X3, X3 Pro, X7
Karma: Gyesera, GS-6, Revero
Kawei: K1, W1
KG Mobility: Actyon, Korando, Musso, Rexton, Tivoli, Torres
Kia: Avella, Besta, Bongo, Borrego, Cadenza, Capital, Carens, Carnival, Carstar, Ceed, Cerato, Clarus, Concord, Elan, Enterprise, EV2, EV3, EV4, EV5, EV6, EV9, Forte, Joice, K3, K4, K5, K7, K8, K9, K900, KX1, KX3, KX5, KX7, Lotze, Magentis, Mentor, Mohave, Morning, Niro, Opirus, Optima, Parktown, Pegas, Picanto, Potentia, Pregio, Pride, ProCeed, Quoris, Ray, Retona, Rio, Sedona, Seltos, Sephia, Shuma, Sonet, Sorento, Soul, Spectra, Sportage, Stinger, Stonic, Syros, Tasman, Telluride, Towner, Venga, Visto, X-Trek, XCeed
Koenigsegg: Agera, CC8S, CCR, CCX, Gemera, Jesko, One:1, Regera
KTM: X-Bow
KYC: V5, X5
Lada: 1111 Oka, 2101, 2102, 2103, 2104, 2105, 2106, 2107, 2108, 2109, 21099, 2110, 2111, 2112, 2113, 2114, 2115, 2120 Nadejda, 2121 (4x4), 2129, 2131 (4x4), 2328, 2329, Aura, Ellada, EL Lada, Granta, Iskra, Kalina, Largus, Niva Legend, Niva Travel, Priora, Revolution, Samara, Vesta, XRAY
Lamborghini: 350/400 GT, Aventador, Centenario, Countach, Diablo, Egoista, Espada, Gallardo, Huracan, Islero, Jalpa, Jarama, LM001, LM002, Miura, Murcielago, Reventon, Revuelto, Sesto Elemento, Sian, Silhouette, Temerario, Urraco, Urus, Veneno
Lancia: A 112, Appia, Aurelia, Beta, Dedra, Delta, Flaminia, Flavia, Fulvia, Gamma, Hyena, Kappa, Lambda, Lybra, Monte Carlo, Musa, Phedra, Prisma, Rally 037, Stratos, Thema, Thesis, Trevi, Voyager, Ypsilon, Zeta
Land Rover: Defender, Discovery, Discovery Sport, Freelander, Range Rover, Range Rover Evoque, Range Rover Sport, Range Rover Velar, Series I, Series II, Series III
Landwind: Fashion, Forward, X2, X5, X6, X7, X8, X9
LDV: Convoy, Maxus, Pilot
Leapmotor: B10, C01, C10, C11, C16, S01, T03
LEVC: L380, TX
Lexus: CT, ES, GS, GX, HS, IS, LBX, LC, LFA, LM, LS, LX, NX, RC, RX, RZ, SC, TX, UX
Liebao: CS6, Feiteng, Leopard
Lifan: 820, Breez (520), Cebrium (720), Celliya (530), Foison, Murman (820), MyWay, Smily (320), Solano (620), X50, X60, X70, X80, Xuanlang
Ligier: Ambra, Due, IXO, JS50, JS51, Myli, Nova, Optima, X-Too
Linkour: M1
Lincoln: Aviator, Blackwood, Capri, Continental, Corsair, Cosmopolitan, LS, Mark III, Mark LT, Mark VII, Mark VIII, MKC, MKS, MKT, MKX, MKZ, Nautilus, Navigator, Premiere, Town Car, Versailles, Zephyr
Lingxi: L, XS
Livan: 7, 9, S6 Pro, X3 Pro, X6 Pro
LiXiang: i6, i8, L6, L7, L8, L9, Mega, One
Logem: EC30
Lotus: 340R, Eclat, Elan, Elise, Eletre, Elite, Emeya, Emira, Esprit, Europa, Europa S, Evija, Evora, Excel, Exige
LTI: FX4, TX
Lti Vehicles: TX1, TXII
LuAZ: 967, 969, 1301, 1302
Lucid: Air, Gravity
Luxeed: R7, S7
Luxgen: 5, 7 MPV, 7 SUV, M7, S3, U5, U6, U7, URX
Lvchi: Venere
Lynk & Co: 01, 02, 03, 05, 06, 07, 08, 09, 900, Z10
M-Hero: 917
Mahindra: Armada, Bolero, BE 6, CJ-3, CL, Commander, KUV100, Marazzo, Marshal, MM, NC 640 DP, Scorpio, Thar, TUV300, Verito, Voyager, XUV300, XUV400, XUV500, XUV700, Xylo
Marcos: GTS, LM400, Mantara, Mantis, Marcasite
Marlin: 5EXi, Sportster
Marussia: B1, B2
Maruti: 800, 1000, Alto, Baleno, Celerio, Ciaz, Dzire, Eeco, Ertiga, Esteem, Fronx, Grand Vitara, Gypsy, Ignis, Jimny, Omni, S-Presso, Swift, Versa, Wagon R, XL6, Zen
Maserati: 228, 3200 GT, 420, 4200 GT, Barchetta, Biturbo, Bora, Chubasco, Ghibli, GranCabrio, GranTurismo, Grecale, Indy, Karif, Khamsin, Kyalami, Levante, MC12, MC20, Merak, Mexico, Quattroporte, Royale, Shamal
Maxus: D60, D90, Dana V1, Deliver 9, EUNIQ 5, EUNIQ 6, G10, G20, G50, G90, Mifa 9, T60, T70, T90, Territory, V80
Maybach: 57, 62, Exelero
Mazda: 1000, 1300, 121, 2, 3, 3 MPS, 323, 5, 6, 616, 6 MPS, 6e, 626, 8, 818, 929, Autozam AZ-1, Atenza, Axela, AZ-Offroad, AZ-Wagon, B-series, Biante, Bongo, Bongo Friendee, BT-50, Capella, Carol, Chantez, Cosmo, Cronos, CX-3, CX-30, CX-4, CX-5, CX-50, CX-60, CX-7, CX-70, CX-8, CX-80, CX-9, CX-90, Demio, E2000, Efini MS-6, Etude, Eunos 500, Familia, Flair, Lantis, Laputa, Luce, Millenia, MPV, MX-3, MX-30, MX-5, MX-6, Navajo, Persona, Porter, Premacy, Proceed, Protege, R360, Revue, Roadster, RX-7, RX-8, Scrum, Sentia, Spiano, Tribute, Verisa, Xedos 6, Xedos 9
McLaren: 540C, 570GT, 570S, 600LT, 620R, 625C, 650S, 675LT, 720S, 750S, 765LT, Artura, Elva, F1, GT, MP4-12C, P1, Sabre, Senna, Speedtail, W1
Mega: Club, Monte Carlo, Track
Mercedes-Benz: 190 (W201), 190 SL, A-Class AMG, AMG GT, AMG One, AMG SL, C-Class AMG, Citan, CL, Clasa A, Clasa B, Clasa G, Clasa R, Clasa S, Clasa T, Clasa V, Clasa X, CLA, CLC, CLE, CLK, CLK GTR, CLS, E-Class AMG, EQA, EQB, EQC, EQE, EQE SUV, EQG, EQS, EQS SUV, EQT, EQV, G-Class AMG, GL, GLA, GLB, GLC, GLC Coupe, GLE, GLE Coupe, GLK, GLS, Maybach EQS SUV, Maybach GLS, Maybach S-Class, MB100, ML, S-Class AMG, Simplex, SL, SLC, SLK, SLR McLaren, SLS AMG, T1, T2, Vaneo, Vario, Viano, Vito, W100, W105, W108, W110, W111, W114, W115, W120, W121, W123, W124, W128, W136, W142, W186, W187, W188, W189, W191, W29
Mercury: Capri, Colony Park, Comet, Cougar, Cyclone, Eight, Grand Marquis, LN7, Lynx, M-Series, Marauder, Mariner, Marquis, Medalist, Meteor, Milan, Montclair, Montego, Monterey, Mountaineer, Mystique, Park Lane, Sable, Topaz, Tracer, Turnpike, Villager
Metrocab: Metrocab I, Metrocab II
MG: 3, 350, 4, 5, 550, 6, 7, 750, Cyberster, EZS, F, GS, GT, HS, Marvel R, MGA, MGB, Midget, Montego, One, RV8, RX5, S5, TF, VS, Xpower SV, ZR, ZS, ZT
Micro: Panda, Rhino
Microcar: Cargo, Due, F8C, M.Go, M8, MC, Virgo
Minelli: TF 1800
Mini: Aceman, Cabrio, Clubman, Countryman, Coupe, Hatch, John Cooper Works, Paceman, Roadster
Mitsubishi: 3000 GT, 360, 500, Airtrek, Aspire, ASX, Attrage, Bravo, Carisma, Celeste, Challenger, Chariot, Colt, Cordia, Debonair, Delica, Delica D:2, Delica D:5, Destinator, Diamante, Dignity, Dingo, Dion, Eclipse, Eclipse Cross, eK Wagon, Emeraude, Endeavor, Eterna, Forte, Freeca, FTO, Galant, Galant Fortis, Grandis, GTO, i, i-MiEV, Jeep J, Jolie, L200, L300, L400, Lancer, Lancer Cargo, Lancer Evolution, Legnum, Libero, Magna, Maven, Minica, Minicab, Mirage, Montero, Montero Sport, Outlander, Outlander Sport, Pajero, Pajero iO, Pajero Junior, Pajero Mini, Pajero Pinin, Pajero Sport, Pistachio, Precis, Proudia, Raider, RVR, Sapporo, Savrin, Sigma, Space Gear, Space Runner, Space Star, Space Wagon, Starion, Strada, Toppo, Town Box, Tredia, Triton, Xforce, Xpander
Mitsuoka: Buddy, Galue, Galue 204, Himiko, Le-Seyde, Like, M55, Nouera, Orochi, Ray, Rock Star, Ryoga, Viewt, Yuga
Mobilize: Duo, Limo
Morgan: 3 Wheeler, 4 Seater, 4/4, Aero 8, Aero Coupe, AeroMax, Plus 4, Plus 8, Plus Six, Roadster, Super 3
Morris: Ital, Marina, Minor
Moskvitch: 3, 3e, 400, 401, 402, 403, 407, 408, 410, 411, 412, 423, 426, 427, 434, 2136, 2137, 2138, 2140, 2141, 2142, Duet, Ivan Kalita, Kniaz Vladimir, Sviatogor, Iuri Dolgorukii
Nash: Ambassador, Metropolitan
Nio: EC6, EC7, EL6, EL7, EL8, EP9, ES6, ES7, ES8, ET5, ET7, ET9, Firefly, Onvo L60
Nissan: 100NX, 180SX, 200SX, 240SX, 280ZX, 300ZX, 350Z, 370Z, AD, Almera, Almera Classic, Almera Tino, Altima, Ariya, Armada, Auster, Avenir, Bassara, BE-1, Bluebird, Bluebird Sylphy, Caravan, Cedric, Cefiro, Cherry, Cima, Clipper, Crew, Cube, Datsun, Dayz, Dualis, Elgrand, Expert, Fairlady Z, Figaro, Frontier, Fuga, Gloria, GT-R, Hardbody, Hypermini, Interstar, Juke, Juke Nismo, Kicks, Kix, Kubistar, Lafesta, Langley, Largo, Latio, Laurel, Leopard, Liberta Villa, Liberty, Lucino, Magnite, March, Maxima, Micra, Mistral, Moco, Murano, Navara, Note, NP300, NV100 Clipper, NV200, NV300, NV350 Caravan, NV400, NX Coupe, Otti, Paladin, Pao, Pathfinder, Patrol, Pino, Pixo, Platina, Prairie, Presage, Presea, President, Primastar, Primera, Pulsar, Qashqai+2, Quest, R'nessa, Rasheen, Rogue, Roox, S-Cargo, Sakura, Saurus, Sentra, Serena, Silvia, Skyline, Skyline Crossover, Stagea, Stanza, Sunny, Sylphy, Teana, Terrano, Terrano Regulus, Tiida, Tino, Titan, Townstar, Urvan, Vanette, Versa, Wingroad, X-Terra, X-Trail
Noble: M10, M12 GTO, M14, M15, M500, M600
Oldsmobile: 88, 98, Achieva, Alero, Aurora, Bravada, Custom Cruiser, Cutlass, Cutlass Calais, Cutlass Ciera, Cutlass Supreme, Eighty-Eight, Firenza, Intrigue, LSS, Ninety-Eight, Omega, Regency, Series 60, Silhouette, Starfire, Toronado, Vista Cruiser
Omoda: 3, 5, 7, 9, C5, E5, S5
Opel: Admiral, Adam, Agila, Ampera, Ampera-e, Antara, Arena, Ascona, Astra, Calibra, Campo, Cascada, Combo, Commodore, Corsa, Crossland, Diplomat, Frontera, Grandland, GT, Insignia, Kadett, Kapitan, Karl, Manta, Meriva, Mokka, Monterey, Monza, Movano, Olympia, Omega, P4, Rekord, Rocks-e, Senator, Signum, Sintra, Speedster, Super Six, Tigra, Vectra, Vita, Vivaro, Zafira
Ora: 03, 07, Ballet Cat, Good Cat, iQ, Lightning Cat, R1
Osca: 2500 GT
Oshan: A600, A800, Cosmos, X5, X7, Z6
Oting: Paladin
Packard: Clipper, Custom Eight, One-Twenty, Six, Twelve
Pagani: Huayra, Utopia, Zonda
Panoz: Abruzzi, Esperante, Roadster
Perodua: Alza, Aruz, Ativa, Axia, Bezza, Kancil, Kelisa, Kembara, Kenari, Myvi, Nautica, Rusa, Viva
Peugeot: 1007, 104, 106, 107, 108, 2008, 201, 202, 203, 204, 205, 206, 207, 208, 3008, 301, 302, 304, 305, 306, 307, 308, 309, 4007, 4008, 402, 403, 404, 405, 406, 407, 408, 5008, 504, 505, 508, 604, 605, 607, 806, 807, Bipper, Boxer, Expert, iOn, J5, J7, Landtrek, Partner, RCZ, Rifter, TePee, Traveller
PGO: Cevennes, Hemera, Speedster II
Piaggio: Porter
Pierce-Arrow: Model B
Pininfarina: Battista
Plymouth: Acclaim, Barracuda, Belvedere, Breeze, Caravelle, Colt, Duster, Fury, GTX, Horizon, Laser, Neon, Plaza, Prowler, Reliant, Road Runner, Satellite, Savoy, Sundance, Turismo, Valiant, Volare, Voyager
Polestar: 1, 2, 3, 4, 5
Pontiac: 6000, Aztek, Bonneville, Catalina, Chieftain, Fiero, Firebird, G3, G4, G5, G6, G8, Grand Am, Grand Prix, GTO, Laurentian, LeMans, Montana, Parisienne, Phoenix, Safari, Solstice, Sunbird, Sunfire, Tempest, Torpedo, Torrent, Trans Sport, Vibe, Wave
Porsche: 356, 550, 718 Boxster, 718 Cayman, 718 Spyder, 904, 911, 911 GT1, 911 GT2, 911 GT3, 911 R, 912, 914, 918 Spyder, 924, 928, 944, 959, 968, Boxster, Carrera GT, Cayenne, Cayenne Coupe, Cayman, Macan, Panamera, Taycan
Premier: 118NE, Padmini
Proton: Arena, Ertiga, Exora, Gen-2, Inspira, Iriz, Juara, Perdana, Persona, Preve, S70, Saga, Satria, Savvy, Suprima S, Tiara, Waja, Wira, X50, X70, X90
PUCH: G-modell, Pinzgauer
Puma: GTB, GTE
Qiantu: K50
Qingling: Pickup
Qoros: 3, 3 GT, 5, 7
Qvale: Mangusta
Radar: Horizon, RD6
Radford: Type 62-2
Ram: 1500, 2500, 3500, Dakota, ProMaster, ProMaster City, Rampage
Ravon: Gentra, Matiz, Nexia R3, R2, R4
Rayton Fissore: Magnum
Reliant: Rialto, Robin, Scimitar, Scimitar Sabre
Renaissance: Tropica Roadster
Renault: 10, 11, 12, 14, 15, 16, 17, 18, 19, 20, 21, 25, 3, 30, 4, 4CV, 5, 6, 8, 9, Alaskan, Arkana, Austral, Avantime, Boreal, Captur, Caravelle, City K-ZE, Dauphine, Dokker, Duster, Duster Oroch, Espace, Estafette, Express, Floride, Fluence, Fregate, Fuego, Grand Scenic, Kadjar, Kaptur, Kardian, Kiger, Koleos, Kwid, Laguna, Latitude, Le Car, Lodgy, Logan, Master, Modus, Rafale, Rapid, Rodeo, Safrane, Sandero, Scala, Scenic, Sport Spyder, Symbioz, Symbol, Talisman, Thalia, Trafic, Triber, Twingo, Twizy, Vel Satis, Wind, ZOE
Renault Samsung: QM3, QM5, QM6, SM3, SM5, SM6, SM7, XM3
Rezvani: Beast, Tank, Vengeance
Rimac: Concept One, Nevera
Rinspeed: Le Mans, Mono Ego, Presto, Roadster
Rising: F7, R7
Rivian: R1S, R1T, R2, R3
Roewe: 350, 360, 550, 750, 950, Clever, D7, Ei5, i5, i6, iMAX8, Marvel X, RX3, RX5, RX8, RX9
Rolls-Royce: 20/25, Camargue, Corniche, Cullinan, Dawn, Ghost, Park Ward, Phantom, Silver Cloud, Silver Ghost, Silver Seraph, Silver Shadow, Silver Spirit, Silver Spur, Silver Wraith, Spectre, Wraith
Ronart: Lightning, W152
Rover: 100, 14, 200, 25, 400, 45, 600, 75, 800, Maestro, Metro, Mini, Montego, P3, P4, P6, SD1, Streetwise
Rox: 01, Adamas
Saab: 600, 9-2X, 9-3, 9-4X, 9-5, 9-7X, 90, 900, 9000, 93, 95, 96, 99, Sonett
Saipa: Miniator, Quick, Saina, Saipa 141, Shahin, Tiba
Saleen: S1, S7
Samauto: Isuzu
Santana: PS-10
Saturn: Astra, Aura, Ion, LS, Outlook, Relay, SC, Sky, SL, SW, VUE
Scion: FR-S, iA, iM, iQ, tC, xA, xB, xD
Sears: Model H
SEAT: 124, 127, 131, 133, Alhambra, Altea, Arona, Arosa, Ateca, Cordoba, Exeo, Fura, Ibiza, Inca, Leon, Malaga, Marbella, Mii, Ronda, Tarraco, Terra, Toledo
Seres: 3, 5, 7, SF5
Shanghai Maple: 30X, C51, C52, C81, Hysoul, Marindo
ShuangHuan: Noble, Sceo
Sihao: E50A, X8 Plus
Simca: 1000, 1100, 1300, 1307, Aronde
Skoda: 100 Series, 105, 110, 120, 125, 130, 135, 1000 MB, Citigo, Elroq, Enyaq, Enyaq Coupe, Epiq, Favorit, Felicia, Forman, Garde, Kamiq, Karoq, Kodiaq, Kushaq, Kylaq, Octavia RS, Popular, Praktik, Rapid, Roomster, Scala, Slavia, Superb iV, Yeti
Skywell: BE11, ET5
Skyworth: HT-i
Smart: #1, #3, #5, Crossblade, Forfour, Fortwo, Roadster
SMZ: S-1L, S-3A, S-3D
Soueast: Lioncel, S07, V3, V5
Spectre: R42
Spyker: C12, C8, D12
SsangYong: Actyon, Actyon Sports, Chairman, Istana, Kallista, Korando, Korando Family, Korando Turismo, Kyron, Musso, Nomad, Rexton, Rodius, Stavic, Tivoli, Tivoli XLV, Torres, XLV
Steyr: 50, 220
Stelato: S9
Studebaker: Avanti, Champion, Golden Hawk, Lark
Subaru: 1000, 360, Alcyone, Ascent, Baja, Bighorn, Bistro, Brat, BRZ, Chiffon, Crosstrek, Dex, Dias Wagon, Domingo, E-series, Exiga, Forester, Impreza, Justy, Legacy, Legacy Lancaster, Leone, Levorg, Libero, Lucra, Outback, Pleo, R1, R2, Rex, Sambar, Solterra, Stella, Sumo, SVX, Traviq, Trezia, Tribeca, Uncharted, Vivio, WRX, XT, XV
Suda: SA01
Suzuki: Across, Aerio, Alto, Alto Lapin, APV, Baleno, Cappuccino, Cara, Carry, Celerio, Cervo, Ciaz, Cultus, e Vitara, Equator, Ertiga, Escudo, Esteem, Every, Forenza, Forsa, Fronte, Fronx, Grand Vitara, Hustler, Ignis, Jimny, Kei, Kizashi, Landy, Liana, Mighty Boy, MR Wagon, Palette, Reno, S-Cross, Samurai, Sidekick, Solio, Spacia, Spacia Gear, Splash, Super Carry, Swace, Swift, SX4, Twin, Verona, Vitara, Wagon R, Wagon R+, X-90, Xbee, XL-7, XL6
SWM: G01, G05, Tiger
Talbot: 1510, Avenger, Horizon, Matra Murena, Matra Rancho, Samba, Solara, Tagora
Tank: 300, 400, 500, 700
TATA: Aria, Estate, Harrier, Hexa, Indica, Indigo, Nano, Nexon, Punch, Safari, Sierra, Sumo, Telcoline, Tiago, Tigor, Xenon, Zest
Tatra: 57, 75, 77, 80, 87, 600 Tatraplan, 603, 613, 700, 77a
Tazzari: Zero
TechArt: 911 Turbo GT Street, Cayenne Magnum, Panamera Grand GT
Tesla: Cybertruck, Model 3, Model S, Model X, Model Y, Roadster
Think: City
Tianma: Century, Dragon
Tianye: Admiral
Togg: T10F, T10X
Tofas: Dogan, Kartal, Murat 131, Sahin, Serce
Toyota: 1000, 2000GT, 4Runner, Agya, Allex, Allion, Alphard, Altezza, Aqua, Aristo, Aurion, Auris, Avalon, Avanza, Avensis, Avensis Verso, Aygo, Aygo X, bB, Belta, Blade, Blizzard, Brevis, bZ3, bZ4X, C-HR, C+pod, Caldina, Cami, Camry, Camry Solara, Carib, Carina, Carina E, Carina ED, Cavalier, Celica, Celsior, Century, Chaser, Classic, Comfort, Corolla Cross, Corolla Rumion, Corolla Spacio, Corolla Verso, Corona, Corona EXiV, Corsa, Cressida, Cresta, Crown, Crown Kluger, Crown Majesta, Crown Signia, Curren, Cynos, Duet, Echo, Esquire, Estima, Etios, FJ Cruiser, Fortuner, Frontlander, Funcargo, Gaia, GR Corolla, GR86, Grand HiAce, Grand Highlander, Granvia, GT86, Harrier, HiAce, Highlander, Hilux, Hilux Surf, Innova, Ipsum, iQ, ISis, Ist, Izoa, Kluger, Land Cruiser, Land Cruiser Prado, Levin, LiteAce, Mark II, Mark X, Mark X ZiO, MasterAce Surf, Matrix, Mega Cruiser, Mirai, Model F, MR-S, MR2, Nadia, Noah, Opa, Origin, Paseo, Passo, Passo Sette, Picnic, Pixis Epoch, Platz, Porte, Premio, Previa, Prius Alpha, Prius c, Prius v, ProAce, ProAce City, Probox, Progres, Pronard, Publica, Ractis, Raize, Raum, Regius, Roomy, Rush, Sai, Scepter, Sequoia, Sera, Sienna, Sienta, Soarer, Soluna, Spade, Sparky, Sports 800, Sprinter, Sprinter Marino, Sprinter Trueno, Starlet, Stout, Succeed, Supra, Tacoma, Tank, Tercel, Touring HiAce, Town Ace, Tundra, Urban Cruiser, Vanguard, Vellfire, Veloz, Venza, Verossa, Verso, Verso-S, Vios, Vista, Vitz, Voltz, Voxy, WiLL, WiLL Cypha, Windom, Wish, Yaris, Yaris Cross, Yaris Verso, Zelas
Trabant: 1.1, 600, 601, P50
Tramontana: Tramontana
Triumph: Dolomite, Herald, Spitfire, Stag, TR3, TR4, TR6, TR7, TR8, Vitesse
TVR: 280, 350, 390, 400, 420, 450, Cerbera, Chimaera, Griffith, Grantura, S-Series, Sagaris, Tamora, Tuscan, Typhon
UAZ: 3128, 3129, 3150 Salun, 3151, 31512, 31514, 31519, 3153, 3159, 3160, 3162 Simbir, 452 Buhanka, 469, Astero, Buhanka, Hunter, Patriot, Pickup, Profi, Simbir
Ultima: Can-Am, GTR, Sport
Vauxhall: Adam, Agila, Astra, Belmont, Calibra, Carlton, Cavalier, Chevette, Corsa, Cresta, Firenza, Frontera, Insignia, Meriva, Mokka, Monterey, Monaro, Nova, Omega, Royale, Senator, Sintra, Tigra, Vectra, Velox, Ventora, Victor, Viceroy, Viva, VX220, VXR8, Zafira
Vector: M12, W2, W8
Venturi: 210, 260 LM, 300 Atlantique, 400 GT, Fetish
Venucia: D50, D60, M50V, R50, T60, T70, T90, V-Online, VX6
VGV: U70, U75 Plus
VinFast: Fadil, Lux A2.0, Lux SA2.0, President, VF 3, VF 5, VF 6, VF 7, VF 8, VF 9, VF e34
Volkswagen: 181, Amarok, Amarok II, Arteon, Atlas, Atlas Cross Sport, Beetle, Bora, Caddy, California, Caravelle, Corrado, Crafter, CrossTouran, Derby, e-up!, Eos, EuroVan, Fox, Gol, Golf Country, Golf GTI, Golf Plus, Golf R, Golf Sportsvan, ID. Buzz, ID. UNYX, ID.3, ID.4, ID.5, ID.6, ID.7, Iltis, Jetta, K70, Karmann Ghia, Kafer, Lamando, Lavida, LT, Lupo, Magotan, Multivan, Nivus, Parati, Passat CC, Phaeton, Phideon, Pointer, Polo, Polo GTI, Quantum, Rabbit, Routan, Sagitar, Santana, Saveiro, Scirocco, SpaceFox, SP2, T-Cross, T-Roc, Tacqua, Taigo, Talagon, Taos, Tavendor, Tayron, Teramont, Tharu, Touareg, Touran, Transporter, Type 1, Type 2, Type 3, Type 4, up!, Vento, Viloran, Virtus, Voyage, XL1
Volvo: 120 Series, 140 Series, 164, 240 Series, 260 Series, 300 Series, 440, 460, 480, 66, 740, 760, 780, 850, 940, 960, C30, C40, C70, EC40, EM90, ES90, EX30, EX40, EX90, Laplander, P1800, P1900, PV 544, S40, S60, S60 Cross Country, S70, S80, S90, V40, V40 Cross Country, V50, V60, V60 Cross Country, V70, V90, V90 Cross Country, XC40, XC60, XC70, XC90
Vortex: Corda, Estina, Tingo
Voyah: Chasing Light, Courage, Dream, Free, Passion
VUHL: 05
W Motors: Fenyr SuperSport, Lykan HyperSport
Wanderer: W21, W50
Wartburg: 1.3, 311, 312, 313, 353
Weltmeister: E.5, EX5, EX6, M7, W6
Westfield: SEi, XI
Wey: 03, 05, 07, 80, Blue Mountain, Coffee 01, Macchiato, Mocha, P8, Tank 300, VV5, VV6, VV7
Wiesmann: GT, Roadster, Thunderball
Willys: Jeepster, Knight Model 20, MB, Station Wagon
Wuling: Air EV, Almaz, Asta, Bingo, Cortez, Hongguang, Hongguang Mini EV, Hongguang Plus, Hongguang S, Starlight, Victory, Xingchen, Xingchi, Zhengcheng
Xcite: X-Cross 7, X-Cross 8
Xiaomi: SU7, SU7 Ultra, YU7
Xin Kai: Pickup X3, SR-V X3, SUV X3
Xpeng: G3, G6, G7, G9, Mona M03, P5, P7, P7+, X9
Yangwang: U7, U8, U9
Yipai: eπ 007, eπ 008
Yudo: π1, π3
Yugo: 45, 55, Florida, Koral, Skala
Yulon: Feeling
Zastava: 10, 101, 128, 750, 1100, 1300, Florida, Koral, Skala, Yugo
ZAZ: 1102 Tavria, 1103 Slavuta, 1105 Dana, 965, 966, 968, Chance, Forza, Lanos, Sens, Vida
Zeekr: 001, 007, 009, 7X, 9X, Mix, X
Zenos: E10
Zenvo: Aurora, ST1, TS1
Zhidou: D1, D2, Rainbow
Zibar: MK2
ZiL: 111, 114, 117, 4104, 41047
ZiS: 101, 110
Zotye: Coupa, E200, Nomad I, Nomad II, SR7, SR9, T300, T600, T700, T800, Z100, Z300, Z500, Z700
ZX: Admiral, GrandTiger, Landmark
`;
